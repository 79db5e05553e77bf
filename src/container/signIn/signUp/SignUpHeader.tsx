import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { colors, typography } from '@/design-system/tokens';

export const AppIcon = () => (
  <Image source={assets.IMAGE_APPICON} alt="Tavio" style={styles.icon} />
);

export const SignUpHeader = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.header}>
    <AppIcon />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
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
  title: { ...typography.title_1, color: colors.tavioWhite, textAlign: 'center' },
  description: {
    ...typography.paragraph_2,
    marginTop: 12,
    color: colors.mono300,
    textAlign: 'center',
  },
});
