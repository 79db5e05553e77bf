import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { assets } from '@/design-system/assets';
import { BannerButton } from '@/design-system/components/buttons';

interface MelodexBannerProps {
  /** Where the artist's albums are sold. Without it there is no banner. */
  bannerLink?: string | null;
  handleBannerClick: () => void;
}

export function MelodexBanner({ bannerLink, handleBannerClick }: MelodexBannerProps) {
  const { t } = useTranslation();
  if (!bannerLink) return null;
  return (
    <BannerButton
      title={t('MELODEX_BANNER_TITLE')}
      description={t('MELODEX_BANNER_DESCRIPTION')}
      ImageComponent={
        <Image source={assets.MELODEX_BANNER} alt="" resizeMode="contain" style={styles.picture} />
      }
      onPress={handleBannerClick}
      containerStyle={styles.banner}
    />
  );
}

const styles = StyleSheet.create({
  banner: { marginBottom: 16 },
  picture: { width: 42, height: 42 },
});
