import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { Disclaimer } from '@/design-system/components/lists';
import { useArtistStore } from '@/stores';

/** The rules of the spin. The last line leads to the chances. */
export function SpinInfo({ onTextButtonClick }: { onTextButtonClick: () => void }) {
  const { t } = useTranslation();
  const artist = useArtistStore((state) => state.currentArtistInfo);
  const category = artist?.category ?? TavioArtistCategory.A;
  return (
    <Disclaimer
      containerStyle={styles.rules}
      content={[
        { text: t('SPIN_MAIN_DISCLAIMER_DESC_1') },
        { text: t('SPIN_MAIN_DISCLAIMER_DESC_2') },
        { text: t(`SPIN_MAIN_DISCLAIMER_DESC_3_${category}`) },
        { text: t(`SPIN_MAIN_DISCLAIMER_DESC_6_${category}`) },
        { text: t(`SPIN_MAIN_DISCLAIMER_DESC_4_${category}`) },
        { text: t('SPIN_MAIN_DISCLAIMER_DESC_5') },
        { text: t('SPIN_RATE_TITLE'), onPress: onTextButtonClick },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  rules: { marginTop: 23, marginBottom: 40, marginHorizontal: 16 },
});
