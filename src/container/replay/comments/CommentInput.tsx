import { useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { CommentField } from '@/container/comments';
import { useBlurWithKeyboard } from '@/design-system/components/input/useBlurWithKeyboard';
import { formatDuration } from '@/utils/time';
import type { CommentInputProps } from '../contracts';
import { useReadVideoTime, useVideoSecond } from '../videoTime';
import { LiveVideoTimeMarker } from './LiveVideoTimeMarker';

interface Draft {
  text: string;
  /** What it is about: the second at which the fan began to write. */
  seconds?: number;
}
const NOTHING: Draft = { text: '' };

/** Where a fan writes about the moment of the video that is playing. */
export function CommentInput({ onSend, onFocus, ref }: CommentInputProps) {
  const { t } = useTranslation();
  const input = useBlurWithKeyboard();
  const readTime = useReadVideoTime();
  const playing = useVideoSecond();
  const [draft, setDraft] = useState(NOTHING);
  const [isFocused, setIsFocused] = useState(false);
  const { text, seconds = playing } = draft;

  const blur = () => {
    input.current?.blur();
    Keyboard.dismiss();
  };
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), blur }));

  const enter = () => {
    setIsFocused(true);
    // A comment that could not be sent is still about its own moment.
    setDraft((kept) => (kept.text ? kept : { text: '', seconds: Math.floor(readTime()) }));
    onFocus?.(true);
  };
  const leave = () => {
    setIsFocused(false);
    setDraft(NOTHING);
    onFocus?.(false);
  };
  const send = async () => {
    leave();
    blur();
    const isTaken = await onSend?.(text, seconds);
    // Unless the fan has begun another one.
    if (isTaken === false) setDraft((current) => (current.text ? current : { text, seconds }));
  };

  return (
    <CommentField
      ref={input}
      text={text}
      onChangeText={(next) => setDraft((current) => ({ ...current, text: next }))}
      placeholder={t('COMMENT_INPUT_PLACEHOLDER')}
      isActive={isFocused}
      canSend={isFocused && text.trim() !== ''}
      onFocus={enter}
      // Phones tell of it late, when a comment that was refused may already be back.
      onBlur={() => isFocused && leave()}
      onSend={() => void send()}
      left={<LiveVideoTimeMarker seconds={seconds}>{formatDuration(seconds)}</LiveVideoTimeMarker>}
    />
  );
}
