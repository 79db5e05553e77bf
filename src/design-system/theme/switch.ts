import { tavioColors } from '../tokens';

const measures = (width: number, height: number, thumb: number) => ({
  track: {
    on: { width, height, backgroundColor: tavioColors.Violet500 },
    off: { width, height, backgroundColor: tavioColors.Dim50Gray650 },
  },
  thumb: {
    width: thumb,
    height: thumb,
    borderRadius: thumb / 2,
    backgroundColor: tavioColors.Mono0,
  },
});

export const SWITCH_STYLE = {
  medium: measures(52, 32, 24),
  small: measures(39, 26, 18),
};
