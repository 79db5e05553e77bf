export type { CommentListId } from './commentList';
export * from './useDeleteLiveClipComment';
export * from './useGetLiveClip';
export * from './useGetLiveClipCommentList';
export * from './usePostLikeLiveClipComment';
export * from './usePostLiveClipComment';
export * from './usePostReportLiveClipComment';
