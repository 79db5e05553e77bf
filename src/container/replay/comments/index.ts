export { CommentInput } from './CommentInput';
export { LiveVideoCommentItem } from './LiveVideoCommentItem';
export { useLiveVideoCommentActions } from './useLiveVideoCommentActions';
