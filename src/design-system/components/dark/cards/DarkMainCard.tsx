import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { Picture } from '../../images';
import { VoteLabels, type VoteLabelsProps } from '../labels/VoteLabels';
import { TimeStampBar, type TimeStamp } from '../timeStamp/TimeStampBar';

interface DarkMainCardProps extends VoteLabelsProps, TimeStamp {
  imageUrl: string;
  mainTitleText: string;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
}

const BAR = {
  open: { color: colors.violet800, textColor: colors.tavioWhite },
  openPressed: { color: colors.violet900, textColor: colors.mono300 },
  text: { color: colors.violet300, textColor: colors.tavioWhite },
  textPressed: { color: colors.violet400, textColor: colors.violet200 },
};

/** An open or coming vote: its banner, and the time that is left. */
export const DarkMainCard = memo(function DarkMainCard({
  imageUrl,
  mainTitleText,
  onPress,
  isActive,
  timeStampInfoText,
  ...labels
}: DarkMainCardProps) {
  return (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={styles.card}
    >
      {({ pressed }) => (
        <>
          <Picture source={imageUrl} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          <LinearGradient
            colors={['rgba(0,0,0,0.0)', 'rgba(0,0,0,0.999)']}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {mainTitleText}
            </Text>
            <VoteLabels {...labels} />
          </View>
          <TimeStampBar
            isActive={isActive}
            timeStampInfoText={timeStampInfoText}
            {...BAR[`${isActive ? 'open' : 'text'}${pressed ? 'Pressed' : ''}`]}
          />
        </>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    width: '100%',
    aspectRatio: 1,
    borderRadius: 12,
    backgroundColor: colors.mono750,
  },
  texts: { gap: 12, padding: 16 },
  title: { ...typography.title_1, color: colors.tavioWhite },
});
