/*
 * Reads one broadcast and the fan's own application, then shows the notice with either the form or
 * the result beneath it, depending on whether applications are open. A submitted entry goes from
 * Form to apply, which drives the loading overlay and then the completion dialog. Confirming that
 * dialog leaves the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useReadTogether } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { LoadingPage } from '@/design-system/components/loading';
import { Dialog } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { isOpenForApplications } from '@/domain/formEvents';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { Form } from './Form';
import { NoticeContent } from './NoticeContent';
import { Result } from './Result';
import { useApply } from './useApply';
import {
  formEventQuery,
  formEventResultQuery,
  useGetFormEventById,
  useGetFormEventResult,
} from './useGetFormEvent';

/** Where fans apply to attend a broadcast, and later read whether they may come. */
function OfflineEventFormScreen({ navigation, route }: MainScreenProps<'OfflineEventFormScreen'>) {
  const { formId } = route.params;
  // Each suspense hook below can stop the render until its data is there, so on their own the
  // second read would start only after the first had finished. Both queries are therefore handed
  // over here, before either hook runs, and this call has to stay above them.
  useReadTogether(formEventQuery(formId), formEventResultQuery(formId));
  const { formEventDetail: event } = useGetFormEventById(formId);
  const { formEventResult, refetchFormEventResult } = useGetFormEventResult(formId);
  const { isSending, apply, hasApplied, closeReport } = useApply(formId);
  const { bottom } = useSafeAreaInsets();
  // This one flag chooses between Form and Result and also sets the logged type, so what is logged
  // agrees with what the fan sees at that moment.
  const isOpen = isOpenForApplications(event);

  // An effect event sees the current formId and isOpen without being a dependency. If a later read
  // closes the event, the screen changes over to Result but no second view is logged.
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_BROADCAST_ATTENDANCE_DETAIL, {
      broadcast_id: formId,
      type: isOpen ? 'processing' : 'done',
    }),
  );
  // A render that suspends does not run its effects, so this waits until the event has loaded and
  // isOpen is known.
  useEffect(() => onView(), []);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <KeyboardAvoidingContainer keyboardVerticalAndroidOffset={0} style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingTop: 24, paddingBottom: bottom }}
        >
          <NoticeContent title={event.title} description={event.content} />
          <View style={styles.gap} />
          {isOpen ? (
            <Form
              needFanclubMembershipNumber={event.needFanclubMembership}
              onPressSubmit={(entry) => void apply(entry)}
            />
          ) : (
            <Result
              eventId={formId}
              result={formEventResult}
              refetchFormEventResult={refetchFormEventResult}
            />
          )}
        </ScrollView>
      </KeyboardAvoidingContainer>
      {isSending && <TavioLoading />}
      {hasApplied && (
        <Dialog
          buttonVariant="single"
          title="신청이 완료되었어요!"
          description="방송 참여 신청이 완료되었어요. 중복 신청하지 않도록 주의해주세요."
          buttonText="확인"
          onPress={() => {
            // Clears hasApplied first, so the dialog is dismissed even if the screen stays mounted
            // for a moment while going back.
            closeReport();
            navigation.goBack();
          }}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * The boundary has to wrap the screen from outside, because a component cannot catch its own
 * suspension.
 */
export default withSuspenseFallback(OfflineEventFormScreen, LoadingPage);

const styles = StyleSheet.create({ page: { flex: 1 }, gap: { height: 24 } });
