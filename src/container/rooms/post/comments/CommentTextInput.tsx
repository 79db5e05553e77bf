import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CommentField } from '@/container/comments';
import { useBlurWithKeyboard } from '@/design-system/components/input/useBlurWithKeyboard';
import { useCommentDraft } from './useCommentDraft';

interface CommentTextInputProps {
  postId: number;
  /** Gets the text as it was typed, and what empties the field once the server has taken it. */
  onSubmit: (text: string, empty: () => void) => void;
  /** The last comment is still on its way. */
  isSending: boolean;
}

/** Where a fan writes about a post. */
export function CommentTextInput({ postId, onSubmit, isSending }: CommentTextInputProps) {
  const { t } = useTranslation();
  const input = useBlurWithKeyboard();
  const { text, setText, forget } = useCommentDraft(postId);
  const [isFocused, setIsFocused] = useState(false);

  return (
    <CommentField
      ref={input}
      text={text}
      onChangeText={setText}
      placeholder={t('LEAVE_POST_COMMENT')}
      isActive={isFocused || text !== ''}
      canSend={text.trim() !== '' && !isSending}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onSend={() => {
        input.current?.blur();
        onSubmit(text, () => forget(text));
      }}
    />
  );
}
