/*
 * Draws the button that opens ActivityHistoryScreen, with a small lock at its corner if isLocked
 * is set. The lock is a mark only and doesn't change what a press does.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { SolidButton } from '@/design-system/components/buttons';
import { HistoryIcon, LockIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';

interface HistoryButtonProps {
  /** Only the owner sees the history. */
  isLocked: boolean;
  /**
   * Handed on to the history screen as it is, so the param is undefined if the caller gives none.
   */
  userId?: number;
}

/** Opens what the profile's owner has done. */
export function HistoryButton({ isLocked, userId }: HistoryButtonProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const open = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_HISTORY);
    navigation.navigate('ActivityHistoryScreen', { userId });
  };
  return (
    <View>
      <SolidButton
        text={t('ACTIVITY_HISTORY_EMPTY_TITLE')}
        color="Secondary"
        size="H32"
        leftIcon={() => <HistoryIcon width={16} color={tavioColors.Mono200} />}
        containerStyle={styles.button}
        onPress={open}
      />
      {isLocked && (
        <View style={styles.badge}>
          <LockIcon width={10} color={tavioColors.Mono0} />
        </View>
      )}
    </View>
  );
}

/**
 * The badge is placed against the View around the button and reaches 6 beyond its top right
 * corner. Of its 18, a border of 2 on each side leaves 14 for the 10 wide icon. It takes no
 * touches itself, so a tap on it can reach the button underneath.
 */
const styles = StyleSheet.create({
  // As wide and high as its content, whatever the row offers.
  button: { flexDirection: 'row', gap: 4, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: tavioColors.Mono900,
    backgroundColor: tavioColors.Violet500,
    pointerEvents: 'none',
  },
});
