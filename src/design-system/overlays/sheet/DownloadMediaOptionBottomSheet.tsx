import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';
import { BottomSheet } from './BottomSheet';

interface DownloadMediaOptionBottomSheetProps {
  isVisible: boolean;
  close: () => void;
  onDownloadCurrent: () => void;
  onDownloadAll: () => void;
}

/** Asks whether to save the picture or video on screen, or all that its post holds. */
export function DownloadMediaOptionBottomSheet({
  isVisible,
  close,
  onDownloadCurrent,
  onDownloadAll,
}: DownloadMediaOptionBottomSheetProps) {
  const { t } = useTranslation();
  const options = [
    { text: t('MEDIA_SAVE_OPTION_SINGLE'), download: onDownloadCurrent },
    { text: t('MEDIA_SAVE_OPTION_ALL'), download: onDownloadAll },
  ];

  return (
    <BottomSheet isVisible={isVisible} close={close}>
      <View style={styles.options}>
        {options.map(({ text, download }) => (
          <Pressable
            key={text}
            role="button"
            onPress={() => {
              close();
              download();
            }}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          >
            <Text style={styles.text}>{text}</Text>
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  options: { gap: 16 },
  option: {
    width: '100%',
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
    backgroundColor: tavioColors.Mono700,
  },
  pressed: { backgroundColor: tavioColors.Mono600 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
});
