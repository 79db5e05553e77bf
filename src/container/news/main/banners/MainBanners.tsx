import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { assets } from '@/design-system/assets';
import { BannerButton } from '@/design-system/components/buttons';
import type { ChallengeListRes } from '@/domain/challenges';
import type { NewsSection } from '@/domain/newsSections';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistStore } from '@/stores';
import { AttendanceBanner } from './AttendanceBanner';
import { chooseBanners, followChallengeId } from './barRules';

interface MainBannersProps {
  section: NewsSection;
  /** Without it nothing is said of the challenge. */
  challengeList?: ChallengeListRes;
  isPromotionBannerVisible: boolean;
  onPromotionBannerPress: () => void;
}

/** What the fan can get today: a card for looking in, a better price, a card for following. */
export function MainBanners({
  section,
  challengeList,
  isPromotionBannerVisible,
  onPromotionBannerPress,
}: MainBannersProps) {
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo!);
  const { meData } = useGetMe();

  const { attendance, isOffered, canFollow } = chooseBanners({
    section,
    artist,
    me: meData,
    challengeList,
  });
  if (!attendance && !isOffered && !canFollow) return null;

  return (
    <View style={styles.banners}>
      {attendance && <AttendanceBanner item={attendance} />}
      {isOffered && isPromotionBannerVisible && (
        <Banner
          picture={assets.IMAGE_CHANNEL_CONNECT}
          title="MAIN_BANNER_FIRST_PURCHASE_PACKAGE_PROMOTION_TITLE"
          description="MAIN_BANNER_FIRST_PURCHASE_PACKAGE_PROMOTION_CAPTION"
          onPress={onPromotionBannerPress}
        />
      )}
      {isOffered && !isPromotionBannerVisible && <FirstPurchaseBanner artistId={artist.id} />}
      {canFollow && <FollowBanner artistId={artist.id} />}
    </View>
  );
}

function FirstPurchaseBanner({ artistId }: { artistId: string }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  return (
    <Banner
      picture={assets.IMAGE_FIRST_PURCHASE}
      title="FIRST_PURCHASE_TITLE"
      description="FIRST_PURCHASE_DESC"
      onPress={() => {
        const bar_banner_id = `first-subscribe-${artistId}`;
        logEvent(ANALYTICS_EVENT_KEY.CLICK_BAR_BANNER, { artist: artistId, bar_banner_id });
        navigation.navigate('Shop');
      }}
    />
  );
}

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

interface BannerProps {
  picture: ImageSourcePropType;
  /** Keys of texts. */
  title: string;
  description: string;
  onPress: () => void;
}

function Banner({ picture, title, description, onPress }: BannerProps) {
  const { t } = useTranslation();
  return (
    <BannerButton
      textReverse
      ImageComponent={<Image source={picture} alt="" style={styles.picture} />}
      title={t(title)}
      description={t(description)}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  banners: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  picture: { width: 40, height: 40 },
});
