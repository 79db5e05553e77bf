import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { URIImageLoader } from '../../images';

interface DarkGradientResultImageContainerProps {
  /** Without it the name stands alone. */
  imageUrl?: string;
  titleText: string;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** What the fans have chosen, as a picture with its name. */
export const DarkGradientResultImageContainer = memo(function DarkGradientResultImageContainer({
  imageUrl,
  titleText,
  outerContainerStyle,
}: DarkGradientResultImageContainerProps) {
  return (
    <View style={[styles.block, outerContainerStyle]}>
      <View style={imageUrl ? styles.picture : styles.plain}>
        {imageUrl && (
          <>
            <URIImageLoader uri={imageUrl} style={StyleSheet.absoluteFill} />
            <LinearGradient
              colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']}
              locations={[0.1, 1]}
              style={StyleSheet.absoluteFill}
            />
          </>
        )}
        <Text numberOfLines={2} style={styles.title}>
          {titleText}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingHorizontal: 20 },
  picture: { justifyContent: 'flex-end', overflow: 'hidden', aspectRatio: 1, borderRadius: 12 },
  plain: { borderRadius: 12, backgroundColor: colors.mono750 },
  title: { ...typography.title_3, margin: 16, color: colors.tavioWhite },
});
