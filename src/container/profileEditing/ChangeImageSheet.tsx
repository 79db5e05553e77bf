/*
 * Shows a bottom sheet with two buttons and leaves what follows to the callbacks it is given. It
 * keeps no state: the caller decides whether it is open, and neither button closes it by itself,
 * so selectVossel and resetImage have to see to that.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { OutlinedButton } from '@/design-system/components/buttons';
import { BottomSheet } from '@/design-system/overlays/sheet';

interface ChangeImageSheetProps {
  isVisible: boolean;
  close: () => void;
  selectVossel: () => void;
  resetImage: () => void;
}

/** Asks whether one of the fan's cards or the default picture takes the place of their picture. */
export function ChangeImageSheet({
  isVisible,
  close,
  selectVossel,
  resetImage,
}: ChangeImageSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet isVisible={isVisible} close={close} title={t('MY_PAGE_PROFILE_IMAGE_SETTING')}>
      <View style={styles.options}>
        <OutlinedButton text={t('MY_PAGE_PROFILE_IMAGE_SELECT_VOSSEL')} onPress={selectVossel} />
        <OutlinedButton text={t('MY_PAGE_PROFILE_IMAGE_INIT')} onPress={resetImage} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ options: { gap: 12 } });
