import { StyleSheet } from 'react-native';
import { tavioColors, tavioTypography } from '../tokens';
import { size } from './size';

/** For a screen's safe-area root. */
export const SCREEN_STYLE = StyleSheet.create({
  container: {
    flex: 1,
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    alignSelf: 'center',
    backgroundColor: tavioColors.Mono900,
  },
});

export const APP_BAR_THEME = StyleSheet.create({
  title: tavioTypography.SubtitleSB16,
});
