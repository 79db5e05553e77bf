/*
 * Gives the purchase and follow banners one shared look. It translates the two keys itself, but
 * logs nothing and navigates nowhere: whatever a press should do has to be in the caller's
 * onPress.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';
import { BannerButton } from '@/design-system/components/buttons';

interface BannerProps {
  picture: ImageSourcePropType;
  /** Keys of texts. */
  title: string;
  description: string;
  onPress: () => void;
}

/** One line that says what the fan can get. */
export function Banner({ picture, title, description, onPress }: BannerProps) {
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

const styles = StyleSheet.create({ picture: { width: 40, height: 40 } });
