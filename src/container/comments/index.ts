export { CommentAge } from './CommentAge';
export { CommentField } from './CommentField';
export { CommentMoreButton } from './CommentMoreButton';
export { NoComments } from './NoComments';
export { useCommentActions } from './useCommentActions';
