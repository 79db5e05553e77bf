/*
 * Gathers the artist, the fan and the challenges, lets chooseBanners decide, and draws what it
 * allows. The check-in and the purchase offer exclude each other, so at most two banners appear,
 * with the follow card last.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { assets } from '@/design-system/assets';
import { Section } from '@/design-system/components/failure';
import type { ChallengeListRes } from '@/domain/challenges';
import type { NewsSection } from '@/domain/newsSections';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistStore } from '@/stores';
import { lazyAgain } from '@/utils/lazyAgain';
import { AttendanceBanner } from './AttendanceBanner';
import { Banner } from './Banner';
import { chooseBanners, followChallengeId } from './barRules';
import { FirstPurchaseBanner } from './FirstPurchaseBanner';

/**
 * Loaded on first use, so it has to be drawn inside a Section that can wait for it. The import
 * relies on that module's default export.
 */
const PromotedPurchaseBanner = lazyAgain(() => import('./PromotedPurchaseBanner'));

interface MainBannersProps {
  section: NewsSection;
  /** Without it nothing is said of the challenge. */
  challengeList?: ChallengeListRes;
}

/** What the fan can get today: a card for looking in, a better price, a card for following. */
export function MainBanners({ section, challengeList }: MainBannersProps) {
  // The assertion requires a selected artist; drawn without one, this component would throw when
  // it reads the id.
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo!);
  const { meData } = useGetMe();

  const { attendance, isOffered, canFollow } = chooseBanners({
    section,
    artist,
    me: meData,
    challengeList,
  });
  // Without this, an empty View would still take up its bottom padding of 16.
  if (!attendance && !isOffered && !canFollow) return null;

  // Used for both waiting and failure, so the fan always has an offer to press, whatever becomes
  // of the promoted one.
  const plainOffer = <FirstPurchaseBanner artistId={artist.id} />;
  return (
    <View style={styles.banners}>
      {attendance && <AttendanceBanner item={attendance} />}
      {isOffered && (
        // The phone's store is asked too, and may take its time.
        <Section waiting={plainOffer} failed={() => plainOffer}>
          <PromotedPurchaseBanner artistId={artist.id} />
        </Section>
      )}
      {canFollow && <FollowBanner artistId={artist.id} />}
    </View>
  );
}

/**
 * The logged challenge id comes from the same function that chooseBanners uses to look for a
 * fetched card, so the two can't drift apart. For vellora it is sns-follow-vellora.
 */
function FollowBanner({ artistId }: { artistId: string }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  return (
    <Banner
      picture={assets.IMAGE_SNS_CHALLENGE}
      title="SNS_EVENT_TITLE"
      description="SNS_EVENT_DESC"
      onPress={() => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_CHALLENGE_CONTENT, {
          artist: artistId,
          challenge_id: followChallengeId(artistId),
          from: 'main',
        });
        navigation.navigate('ChallengeDetail');
      }}
    />
  );
}

const styles = StyleSheet.create({
  banners: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
