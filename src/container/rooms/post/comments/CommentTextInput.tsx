import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CommentField } from '@/container/comments';
import { useBlurWithKeyboard } from '@/design-system/components/input/useBlurWithKeyboard';

interface CommentTextInputProps {
  /** Gets the text as it was typed, and what empties the field once the server has taken it. */
  onSubmit: (text: string, empty: () => void) => void;
  /** The last comment is still on its way. */
  isSending: boolean;
}

/** Where a fan writes about a post. */
export function CommentTextInput({ onSubmit, isSending }: CommentTextInputProps) {
  const { t } = useTranslation();
  const input = useBlurWithKeyboard();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  return (
    <CommentField
      ref={input}
      text={text}
      onChangeText={setText}
      placeholder={t('LEAVE_POST_COMMENT')}
      isActive={isFocused || text !== ''}
      canSend={text !== '' && !isSending}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onSend={() => {
        input.current?.blur();
        // What has been typed since is the next comment.
        onSubmit(text, () => setText((current) => (current === text ? '' : current)));
      }}
    />
  );
}
