import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { RefreshIcon } from '../../icons';
import { CHIP_BUTTON_THEME } from '../../theme';
import { ChipButton, type ChipButtonProps } from './ChipButton';

interface ChipResetButtonProps {
  onPress: () => void;
  color?: NonNullable<ChipButtonProps['color']>;
  style?: StyleProp<ViewStyle>;
}

const iconOf = (color: keyof typeof CHIP_BUTTON_THEME) =>
  function Refresh() {
    return <RefreshIcon width={20} {...CHIP_BUTTON_THEME[color].default.icon} />;
  };
const icons = { Secondary: iconOf('Secondary'), Assistive: iconOf('Assistive') };

/** Stands before the chips of a filter while any is on. */
export function ChipResetButton({ onPress, color = 'Secondary', style }: ChipResetButtonProps) {
  const { t } = useTranslation();
  return (
    <ChipButton
      aria-label={t('BTN_SEC')}
      color={color}
      RightIcon={icons[color]}
      onPress={() => onPress()}
      style={style}
    />
  );
}
