import type { Ref } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { LiveClip, LiveClipCommentOrder } from '@/domain/liveClips';

/** Sends what the fan wrote about a second of the video. False: it was not taken, and the fan may try again. */
export type SendComment = (text: string, seconds: number) => Promise<boolean>;

export interface CommentInputHandle {
  focus(): void;
  /** Also dismisses the keyboard. */
  blur(): void;
}

export interface CommentInputProps {
  onSend?: SendComment;
  onFocus?: (isFocused: boolean) => void;
  ref?: Ref<CommentInputHandle>;
}

export interface LiveVideoBottomSheetProps {
  liveClip: LiveClip;
  isBottomSheetVisible: boolean;
  /** Called once the sheet has gone down. */
  onCloseBottomSheet: () => void;
  /** How far the sheet has still to go: 0 when it is open. */
  bottomSheetTranslateY: SharedValue<number>;
  selectedCommentSortOption: LiveClipCommentOrder;
  setSelectedCommentSortOption: (order: LiveClipCommentOrder) => void;
  onSendComment: SendComment;
  onTimeMarkerPress: (seconds: number) => void;
}
