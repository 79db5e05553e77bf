/*
 * Shows a button whose description is chosen by the state of the spin. The state becomes part of
 * the translation key, so each possible state needs a text of its own.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { assets } from '@/design-system/assets';
import { BannerButton } from '@/design-system/components/buttons';
import type { SpinProgressState } from '@/domain/spin';

interface CollectionSpinBannerProps {
  /** Nothing shows until it is known. */
  spinState?: SpinProgressState;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Leads to the card spin, and tells how it stands. */
export function CollectionSpinBanner({
  spinState,
  onPress,
  containerStyle,
}: CollectionSpinBannerProps) {
  // Has to stay above the early return: React needs the same hooks in the same order on every
  // render.
  const { t } = useTranslation();
  if (!spinState) return null;
  return (
    <BannerButton
      title={t('COLLECTION_SPIN_BANNER_TITLE')}
      description={t(`COLLECTION_SPIN_BANNER_${spinState}_DESC`)}
      ImageComponent={<Image source={assets.ICON_SPIN} alt="" style={styles.icon} />}
      onPress={onPress}
      containerStyle={containerStyle}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 40, height: 40 } });
