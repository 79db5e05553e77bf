import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { CentredHeading, TavioCTA } from '@/design-system/components';

interface WebLoginStepProps {
  title: string;
  description: string;
  /** Stands below the description. */
  children?: ReactNode;
  buttonText: string;
  onPress: () => void;
}

/** One thing to read, and the button that goes on from there. */
export function WebLoginStep({
  title,
  description,
  children,
  buttonText,
  onPress,
}: WebLoginStepProps) {
  return (
    <View style={styles.step}>
      <View style={styles.top}>
        <Image source={assets.ICON_TAVIO_SQUARE} style={styles.icon} accessibilityLabel="" />
        <CentredHeading title={title} description={description} />
        {children}
      </View>
      <TavioCTA
        buttonText={buttonText}
        onPress={onPress}
        containerStyle={styles.bottom}
        buttonStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, justifyContent: 'space-between', paddingTop: 16, paddingHorizontal: 24 },
  top: { alignItems: 'center' },
  icon: { width: 45, height: 45, marginBottom: 40 },
  bottom: { paddingTop: 12, paddingBottom: 32 },
  button: { width: 'auto' },
});
