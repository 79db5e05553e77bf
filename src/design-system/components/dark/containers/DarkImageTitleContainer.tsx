import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { URIImageLoader } from '../../images';

/** The banner of a vote with its title, dark where it meets the page. */
export const DarkImageTitleContainer = memo(function DarkImageTitleContainer({
  imageUrl,
  titleText,
}: {
  imageUrl: string;
  titleText: string;
}) {
  return (
    <View style={styles.banner}>
      <URIImageLoader uri={imageUrl} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['black', 'transparent', 'transparent', 'black']}
        locations={[0, 0.15, 0.8, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {titleText}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { justifyContent: 'flex-end', overflow: 'hidden', width: '100%', aspectRatio: 1 },
  title: { ...typography.title_1, marginHorizontal: 20, color: colors.tavioWhite },
});
