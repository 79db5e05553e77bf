/*
 * Lists a switch for hiding everything and one for each part of the profile. The outer component
 * fetches the visibility and shows a progress bar until it is up to date; only then does the inner
 * one mount, with that value as its start. From there on useProfilePrivacy holds the state, and
 * the rows merely show it and pass toggles on.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NotiInfoRow } from '@/container/myPage';
import { useSuspenseGetMe } from '@/data';
import { useGetProfileVisibility } from '@/data/profile';
import { Switch } from '@/design-system/components/controls';
import { Disclaimer } from '@/design-system/components/lists';
import { ProgressBar } from '@/design-system/components/loading';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { UserProfileVisibility } from '@/domain/user';
import { useProfilePrivacy } from './useProfilePrivacy';

/** Waits for what holds now: another phone may have hidden something since the last visit. */
export function PrivacySwitches() {
  const userId = useSuspenseGetMe().meData.id;
  const { userProfileVisibility, isOutdated } = useGetProfileVisibility({
    userId,
    refetchOnMount: true,
  });
  // SwitchList takes its starting value into state once, at its first render. Given an outdated
  // one, it would go on showing it and send it back with the next change, undoing what was hidden
  // elsewhere.
  if (isOutdated) return <ProgressBar />;
  return <SwitchList userId={userId} initialVisibility={userProfileVisibility} />;
}

interface SwitchListProps {
  userId: number;
  /**
   * Here true means visible, whereas a switch that is on means hidden.
   */
  initialVisibility: UserProfileVisibility;
}

function SwitchList(props: SwitchListProps) {
  const { t } = useTranslation();
  // Hiding all is no stored setting of its own: isAllHidden is worked out from the parts, so that
  // switch turns on by itself once the last part is hidden.
  const { isAllHidden, hideAll, options } = useProfilePrivacy(props);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {t('PROFILE_PRIVACY_SETTING_TITLE')}
      </Text>
      <SwitchRow
        title={t('PROFILE_PRIVACY_SETTING_ALL_SWTICH_TITILE')}
        isOn={isAllHidden}
        onToggle={hideAll}
      />
      <View style={[styles.line, styles.lineBelowAll]} />
      {options.map(({ part, title, isHidden, hide }) => (
        <SwitchRow key={part} title={title} isOn={isHidden} onToggle={hide} />
      ))}
      <View style={[styles.line, styles.lineAboveNote]} />
      <Disclaimer
        isTitleVisible={false}
        content={[{ text: t('ACTIVITY_SET_PRIVATE_DISCLAIMER_1') }]}
        containerStyle={styles.note}
      />
    </ScrollView>
  );
}

interface SwitchRowProps {
  title: string;
  isOn: boolean;
  /**
   * Gets the wanted position. The switch follows isOn, which changes only after the server has
   * confirmed, so a failed change leaves it where it was.
   */
  onToggle: (isOn: boolean) => void;
}

/**
 * The rest of the props, isOn and onToggle, go to the Switch as they are. It gets the title as its
 * label too, since the visible text stands outside it and a screen reader would otherwise find a
 * switch without a name.
 */
const SwitchRow = ({ title, ...state }: SwitchRowProps) => (
  <NotiInfoRow
    title={title}
    rightComponent={<Switch size="medium" aria-label={title} {...state} />}
  />
);

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  title: {
    ...tavioTypography.LargetitleSB24,
    paddingHorizontal: 20,
    paddingVertical: 16,
    color: tavioColors.Mono100,
  },
  line: { height: 1, marginHorizontal: 20, backgroundColor: tavioColors.Mono750 },
  lineBelowAll: { marginVertical: 8 },
  lineAboveNote: { marginTop: 16 },
  note: { paddingHorizontal: 20, paddingTop: 16 },
});
