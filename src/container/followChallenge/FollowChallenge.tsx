/*
 * Draws the page on which a fan follows an artist's accounts and then claims a card. The view
 * model supplies whatever changes here: each account becomes a row that gets the challenge's id
 * and a refresh to call once the follow is reported, and the button below calls claim. A claim
 * that succeeds fills rewardVossel, which opens the dialog over the page. Confirming the dialog
 * empties that state and then tells the parent through onDone.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ReceivedCardDialog } from '@/design-system/cards/ReceivedCardDialog';
import { TavioCTA } from '@/design-system/components';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { FollowRow } from './FollowRow';
import { useChallengeDetailViewModel } from './useChallengeDetailViewModel';

interface FollowChallengeProps {
  /** Called when the fan has seen their card. */
  onDone: () => void;
}

function FollowChallengeBody({ onDone }: FollowChallengeProps) {
  const { t } = useTranslation();
  // The button is enabled only while each stage is completed and the reward unclaimed. With four
  // of five stages completed it stays disabled; once the list says claimed, it is disabled again
  // and its text changes.
  const screen = useChallengeDetailViewModel();
  const { artistName, isClaimed } = screen;

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t('CHALLENGE_DETAILED_TITLE', { artistName })}
        </Text>
        <Text style={styles.description}>{t('CHALLENGE_DETAILED_DESC', { artistName })}</Text>
        <View style={styles.rows}>
          {screen.accounts.map((account) => (
            <FollowRow
              key={account.platform.name}
              {...account}
              challengeId={screen.id}
              refresh={screen.refresh}
            />
          ))}
        </View>
      </ScrollView>
      <TavioCTA
        buttonText={t(isClaimed ? 'CHALLENGE_DETAILED_DISABLED' : 'CHALLENGE_DETAILED_CTA')}
        disabled={isClaimed || !screen.isEveryStageDone}
        onPress={() => void screen.claim()}
        containerStyle={styles.footer}
        buttonStyle={styles.button}
      />
      {screen.rewardVossel && (
        <ReceivedCardDialog
          vossel={screen.rewardVossel}
          onConfirm={() => {
            // Empties rewardVossel first, so that the dialog doesn't stay open if the parent keeps
            // this page mounted after onDone.
            screen.closeReward();
            onDone();
          }}
        />
      )}
      {screen.isClaiming && <TavioLoading />}
    </>
  );
}

/**
 * The body's queries can suspend while they load, so the page is exported only with a fallback
 * around it.
 */
export const FollowChallenge = withSuspenseFallback(FollowChallengeBody, ProgressBar, {
  isTabScreen: true,
});

const styles = StyleSheet.create({
  content: { paddingTop: 34, paddingHorizontal: 24, paddingBottom: 24 },
  title: tavioTypography.LargetitleSB24,
  description: { ...tavioTypography.BodyR16, marginTop: 12, color: tavioColors.Mono300 },
  rows: { marginTop: 28 },
  footer: { paddingHorizontal: 24, paddingTop: 12, paddingBottom: 32 },
  button: { width: '100%' },
});
