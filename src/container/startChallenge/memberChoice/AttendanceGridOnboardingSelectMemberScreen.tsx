/*
 * Lets the fan choose the member whose special card the challenge will give. The view model holds
 * the choice and sends it, and this screen turns it into texts, a preview of the cards and the
 * state of the button. Until a member is chosen, the heading asks the question and the button is
 * disabled. A press on the button starts the sending, and a loading view shows until that is over.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { RichText } from '@/design-system/components/richText';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistCategory } from '@/stores';
import { AttendanceGridOnboardingSelectMemberList } from './AttendanceGridOnboardingSelectMemberList';
import { RewardPreview } from './RewardPreview';
import { useSelectMemberViewModel } from './useSelectMemberViewModel';

/** Before the Start challenge begins: whose special card shall it give? */
function AttendanceGridOnboardingSelectMemberScreen({
  navigation,
}: MainScreenProps<'AttendanceGridOnboardingSelectMemberScreen'>) {
  const { t } = useTranslation();
  const category = useArtistCategory();
  const { selectedMember, ...choice } = useSelectMemberViewModel(navigation);
  // The name alone switches the heading, the description and the button, so the three can't
  // disagree about whether somebody is chosen.
  const member = selectedMember?.name;
  // Start of the text keys. The descriptions and the disabled button also end in the category, so
  // a new category needs those three texts.
  const texts = 'ATTENDANCE_GRID_ONBOARDING_SELECT_MEMBER';

  // Logs one view per mount, however often the choice changes.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_START_CHOICE_MEMBER), []);

  // The key on the preview mounts it anew for another member, so its turns don't go on from the
  // position reached in the last member's cards.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <View style={styles.texts}>
        {member ? (
          <Text role="heading" style={styles.title}>
            {member}
          </Text>
        ) : (
          <RichText role="heading" i18nKey={`${texts}_TITLE`} style={styles.title} />
        )}
        <Text style={styles.description}>
          {member
            ? t(`${texts}_DESC_${category}`, { memberName: member })
            : t(`${texts}_DESC_DISABLED_${category}`)}
        </Text>
      </View>
      <RewardPreview key={selectedMember?.id} options={selectedMember?.rewardCollections ?? []} />
      <View style={styles.members}>
        <AttendanceGridOnboardingSelectMemberList
          gridableMembers={choice.gridableMembers}
          selectedMember={selectedMember}
          onSelectMember={choice.onSelectMember}
        />
      </View>
      <View style={styles.footer}>
        <SolidButton
          text={member ? t(`${texts}_CTA`, { member }) : t(`${texts}_CTA_DISABLED_${category}`)}
          disabled={!member}
          onPress={choice.onPick}
        />
      </View>
      {choice.isPicking && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The view model reads with suspense queries, so the fallback has to stand around the whole
 * screen, not inside it.
 */
export default withSuspenseFallback(AttendanceGridOnboardingSelectMemberScreen);

const styles = StyleSheet.create({
  // The card keeps its size when a name takes the place of the question.
  texts: { gap: 8, justifyContent: 'center', minHeight: 120, paddingHorizontal: 24 },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  members: { paddingVertical: 20 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
