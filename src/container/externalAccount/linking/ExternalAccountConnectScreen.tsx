/*
 * Lists the platforms a fan can link, and ends a mission as soon as one of them is linked. While
 * the page is open, useTwitterCallbackDeepLink takes X's answer from the shared store and posts
 * it. That makes the connected query stale, the row reads it anew and calls onLinked, and this
 * completes the mission. The hook and the rows thus meet through the query cache and not through
 * props.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { EXTERNAL_ACCOUNT_CONNECT_ITEMS } from '../platforms';
import { ExternalAccountConnectItem } from './ExternalAccountConnectItem';
import { useTwitterCallbackDeepLink } from './useTwitterCallbackDeepLink';

/** Links the fan's accounts elsewhere. A mission of the Start challenge ends here once one is linked. */
function ExternalAccountConnectScreen({
  navigation,
  route: { params: mission = {} },
}: MainScreenProps<'ExternalAccountConnectScreen'>) {
  const { t } = useTranslation();
  // Undefined when the fan comes on their own: without route params the mission is an empty
  // object.
  const { rewardMember } = mission;
  useTwitterCallbackDeepLink({ rewardMember });
  const { completeAttendanceMission, isCompleteLoading } = useCompleteAttendanceMission(mission);

  // An effect event, so that it can read rewardMember while the effect below keeps its empty
  // dependencies and logs one view per mount, not one per change of the mission.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SNS_LIST, {
      member: rewardMember,
      ...(rewardMember && { type: 'start' }),
    }),
  );
  useEffect(() => logView(), []);

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t('MY_PAGE_TWITTER_ACCOUNT_LINK')}
        </Text>
        {EXTERNAL_ACCOUNT_CONNECT_ITEMS.map((item) => (
          <ExternalAccountConnectItem
            key={item.id}
            {...item}
            mission={mission}
            onLinked={() => void completeAttendanceMission()}
          />
        ))}
      </ScrollView>
      {isCompleteLoading && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

/**
 * The rows suspend until the connected state has been read for the first time. Until then the
 * page's effects do not run either, so the view is logged and a waiting link is taken after
 * loading.
 */
export default withSuspenseFallback(ExternalAccountConnectScreen, LoadingPage);

const styles = StyleSheet.create({
  content: { gap: 32, paddingHorizontal: 16, paddingVertical: 16 },
  title: { ...tavioTypography.LargetitleSB24, color: tavioColors.Mono100 },
});
