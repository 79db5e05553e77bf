/*
 * Sets up the shared text field for typing a nickname. The parent holds the text: it comes in as
 * `inputText`, and changes go out through `onInputChanged`.
 */
import { useTranslation } from 'react-i18next';
import { TextField } from '@/design-system/components/input';
import { SearchIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { sanitizeNicknameInput } from '@/utils/sanitizeNicknameInput';

interface SendTextInputProps {
  inputText: string;
  /** Gets every new text, without what a nickname may not hold. */
  onInputChanged: (text: string) => void;
  placeholderText?: string;
}

/** The field in which users are searched. */
export function SendTextInput({ inputText, onInputChanged, placeholderText }: SendTextInputProps) {
  const { t } = useTranslation();
  // `??` replaces only a missing placeholder, so an empty one is kept. Auto-correction is off
  // because it could turn a nickname into another word.
  return (
    <TextField
      value={inputText}
      onChangeText={onInputChanged}
      filter={sanitizeNicknameInput}
      placeholder={placeholderText ?? t('COLLECT_SEND_RECIPIENT_INPUT')}
      leftIcon={<SearchIcon width={20} color={tavioColors.Mono500} />}
      autoFocus
      autoCorrect={false}
      maxLength={15}
    />
  );
}
