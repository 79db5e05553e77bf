/*
 * Draws an icon in a circle and hands the press to LiveSessionTopModal.Button, so it has to stand
 * inside that group's Provider. The button there runs `onPress` first and then opens the panel.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { LiveSessionTopModal } from './LiveSessionTopModal';

interface TopButtonProps {
  Icon: IconComponent;
  /**
   * Read out by screen readers, as the icon has no text. When `isNew` is set it is wrapped in the
   * NEW text, because the dot says nothing to them.
   */
  label: string;
  /** Marks it with a dot. */
  isNew: boolean;
  onPress: () => void;
}

/** A round button above the video that opens its group's panel. */
export function TopButton({ Icon, label, isNew, onPress }: TopButtonProps) {
  const { t } = useTranslation();
  return (
    <LiveSessionTopModal.Button
      aria-label={isNew ? t('NEW', { subject: label }) : label}
      onPress={onPress}
      style={styles.circle}
    >
      <Icon width={24} height={24} color={tavioColors.Mono0} />
      {isNew && <View style={styles.dot} />}
    </LiveSessionTopModal.Button>
  );
}

/**
 * The dot is positioned absolutely, so it doesn't push the icon off the centre.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: tavioColors.Dim50Mono650,
  },
  dot: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: tavioColors.Red500,
  },
});
