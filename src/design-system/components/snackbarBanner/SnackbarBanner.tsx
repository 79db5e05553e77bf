import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { CloseIcon } from '../../icons';
import { tavioColors, tavioShadows, tavioTypography } from '../../tokens';
import { RichText } from '../richText';

interface SnackbarBannerProps {
  /** A text's key, or a text that is already translated. Its `strong` parts stand out. */
  message?: string;
  /** Stands after the message. */
  children?: ReactNode;
  iconSource?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  onClose: () => void;
}

/** A floating invitation to another page. It stays until its caller takes it away. */
export function SnackbarBanner({
  message,
  children,
  iconSource,
  containerStyle,
  onPress,
  onClose,
}: SnackbarBannerProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.banner, containerStyle]}>
      <Pressable role="button" onPress={onPress} style={styles.content}>
        {iconSource && <Image source={iconSource} alt="" style={styles.icon} />}
        {message && <RichText i18nKey={message} style={styles.message} />}
        {children}
      </Pressable>
      <Pressable
        role="button"
        aria-label={t('CLOSE')}
        hitSlop={4}
        onPress={onClose}
        style={styles.close}
      >
        <CloseIcon width={20} color={tavioColors.Mono500} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 7,
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono650,
    ...tavioShadows.Strong,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 8,
    paddingVertical: 8,
  },
  icon: { width: 28, height: 28 },
  message: { ...tavioTypography.BodyM14, flex: 1 },
  close: { padding: 8 },
});
