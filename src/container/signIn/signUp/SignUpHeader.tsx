import { Image, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { CentredHeading } from '@/design-system/components';

export const AppIcon = () => (
  <Image source={assets.IMAGE_APPICON} alt="Tavio" style={styles.icon} />
);

export const SignUpHeader = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.header}>
    <AppIcon />
    <CentredHeading title={title} description={description} />
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  icon: {
    alignSelf: 'center',
    width: 48,
    height: 48,
    marginTop: 64,
    marginBottom: 40,
    borderRadius: 12,
  },
});
