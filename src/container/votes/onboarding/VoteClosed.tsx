import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assets } from '@/design-system/assets';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { leaveVote } from './leaveVote';
import { VoteNotice } from './VoteNotice';

/** Tells a fan who is about to vote that the poll has ended meanwhile. */
export default function VoteClosed({ navigation }: MainScreenProps<'VoteClosed'>) {
  const { t } = useTranslation();
  // It lies over the vote, where it must not show while the pages are closed.
  if (!useIsInFront()) return null;
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <View style={styles.block}>
        <VoteNotice
          picture={assets.IMAGE_SOLVANE_CLOSED_VOTE}
          title={t('SOLVANE_FAIL_DONE_TITLE')}
          description={t('SOLVANE_FAIL_DONE_DESC')}
          buttonText={t('SOLVANE_FAIL_DONE_CTA')}
          onPress={() => leaveVote(navigation)}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ block: { height: '90%', backgroundColor: 'black' } });
