/*
 * Shows one platform's row with its logo, the name of the fan's account there and a button that
 * starts the linking. The press ends once X's page has been opened outside the app, so the row
 * learns of success by another path: the answer comes back as a link, the page's hook posts it,
 * and the connected query is read anew. The row then renders as linked and calls onLinked. It
 * keeps no state of its own about the link.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { SolidButton } from '@/design-system/components/buttons';
import { CoachMarks } from '@/design-system/components/coachMarks';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { ExternalAccountConnectInfo } from '../platforms';
import { useGetIntegrationConnected } from '../useGetIntegrationConnected';
import { useGetIntegrationTwitterConnect } from './useGetIntegrationTwitterConnect';

interface ExternalAccountConnectItemProps extends ExternalAccountConnectInfo {
  /** The mission that ends with the link; empty for a visit of the fan's own. */
  mission: AttendanceMissionParams;
  /** Called as soon as the account is known to be linked. */
  onLinked: () => void;
}

/** One platform, and the fan's account there. */
export function ExternalAccountConnectItem({
  id,
  name,
  imageSource,
  mission,
  onLinked,
}: ExternalAccountConnectItemProps) {
  const { t } = useTranslation();
  const { isConnected, userInfo } = useGetIntegrationConnected({ platform: id });
  // An account counts when the server says it is connected and also sends `me`. Without `me` the
  // row stays unlinked and its button can still be pressed.
  const account = isConnected ? userInfo : undefined;
  const isLinked = Boolean(account);
  const { startTwitterConnect } = useGetIntegrationTwitterConnect();
  const showToast = useToastStore((state) => state.showToast);
  // The row shows no progress of its own, so the first value, which tells whether a call is
  // running, is left out.
  const [, connect] = useOneAtATime(async () => {
    // Logged before the attempt, so a press that then fails is counted too.
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CONNECT, { kind: 'x' });
    try {
      // Rejects when the request fails, when the server answers without success, or when the
      // awaited state cannot be stored. It can also end quietly with no page opened, if the fan
      // has left meanwhile, and then no toast appears.
      await startTwitterConnect(mission);
    } catch (failure) {
      AppLogger.error('The page of X did not open', failure);
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
    }
  });

  // The page passes a new arrow function on each render. As a dependency of the effect it would
  // report the same link again and again; as an effect event it stays current without starting the
  // effect.
  const reportLinked = useEffectEvent(onLinked);
  useEffect(() => {
    // Runs on mount as well, so an account that was linked before the visit is reported at once
    // and can end a mission without a press.
    if (isLinked) reportLinked();
  }, [isLinked]);

  return (
    <View style={styles.row}>
      <Image source={imageSource} alt="" style={styles.logo} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.account}>
          {account?.displayName ?? t('EXTERNAL_ACCOUNT_CONNECT_DESC')}
        </Text>
      </View>
      <View>
        <SolidButton
          size="H32"
          text={isLinked ? 'Connected' : 'Connect'}
          disabled={isLinked}
          containerStyle={styles.button}
          onPress={() => void connect()}
        />
        {mission.isShowCoachMarks && (
          <CoachMarks
            icon={<Image source={imageSource} alt="" style={styles.markLogo} />}
            text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_6_COACH_MARK')}
            bubblePosition="top"
            tailPosition="right"
            style={styles.overButton}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  name: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono100 },
  account: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  button: { flexGrow: 0, flexBasis: 'auto' },
  markLogo: { width: 20, height: 20 },
  overButton: { top: -4, left: '50%' },
});
