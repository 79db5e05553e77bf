import type { StyleProp, ViewStyle } from 'react-native';
import { LottieAnim } from '../../animations';
import { ANIM_LOADING_TAVIO } from '../../assets/animations';

/** In a module of its own: the player is fetched with the first loading layer that a fan really sees. */
export default function LoadingAnimation({ style }: { style: StyleProp<ViewStyle> }) {
  return <LottieAnim source={ANIM_LOADING_TAVIO} containerStyle={style} />;
}
