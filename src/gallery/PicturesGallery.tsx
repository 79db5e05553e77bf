import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { LottieAnim, LottiePlayer } from '@/design-system/animations';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import type { Example } from './example';

type Picture = [name: string, file: ImageSourcePropType];

const pictures = Object.entries(assets).flatMap(([name, entry]): Picture[] => {
  if (name.startsWith('ANIM_')) return [];
  if (!name.startsWith('IMAGE_COMBINATION')) return [[name, entry as ImageSourcePropType]];
  return Object.entries(entry).map(([language, file]): Picture => [`${name} ${language}`, file]);
});

/** These stand on white buttons. */
const ON_WHITE = /_FAB_(LENTICULAR|SHOT|TOPLOADER)$/;

function Pictures({ names }: { names: RegExp }) {
  return (
    <View style={styles.grid}>
      {pictures
        .filter(([name]) => names.test(name))
        .map(([name, file]) => (
          <View key={name} style={styles.entry}>
            <Image
              source={file}
              accessibilityLabel={name}
              style={ON_WHITE.test(name) && styles.white}
            />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Icons', Example: () => <Pictures names={/^ICON_/} /> },
  { title: 'Images', Example: () => <Pictures names={/^(?!ICON_)/} /> },
  {
    title: 'Loading animation',
    Example: () => (
      <LottieAnim source={assets.ANIM_LOADING_TAVIO} containerStyle={styles.animation} />
    ),
  },
  {
    title: 'Heart and arrow',
    Example: () => (
      <View style={styles.grid}>
        <LottieAnim source={assets.ANIM_HEART} containerStyle={styles.animation} />
        <LottieAnim
          source={assets.ANIM_ATTENDANCE_ONBOARDING_ARROW}
          containerStyle={styles.animation}
        />
      </View>
    ),
  },
  {
    title: 'Particles',
    Example: () => (
      <LottiePlayer
        source={assets.ANIM_SPECIAL_VOSSEL_PARTICLE}
        resizeMode="cover"
        style={styles.particles}
      />
    ),
  },
  {
    title: 'Card spin',
    Example: () => (
      <View style={styles.grid}>
        <LottieAnim source={assets.ANIM_SPIN_STAGE} containerStyle={styles.stage} />
        <View style={styles.card}>
          <Image source={assets.IMAGE_SPIN_CARD} alt="" style={styles.back} />
          <LottiePlayer source={assets.ANIM_SPIN_CARD_SHINE} style={styles.light} />
        </View>
        <View style={styles.card}>
          <Image source={assets.IMAGE_SPIN_CARD_FAILED} alt="" style={styles.back} />
          <LottiePlayer source={assets.ANIM_WON_CARD_SHINE} style={styles.light} />
        </View>
        <LottiePlayer source={assets.ANIM_PREMIUM_CARD_LIGHT} style={styles.premium} />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  entry: { gap: 4, maxWidth: '100%' },
  white: { borderRadius: 6, backgroundColor: 'white' },
  name: { ...tavioTypography.CaptionR10, color: tavioColors.Mono500 },
  animation: { width: 150, height: 150 },
  particles: { height: 812 },
  stage: { width: 300, height: 300 },
  card: { width: 152, aspectRatio: widthRatioForVossel },
  back: { width: '100%', height: '100%' },
  light: { ...StyleSheet.absoluteFill },
  premium: { width: 240, height: 321 },
});
