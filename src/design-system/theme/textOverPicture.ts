import { tavioColors } from '../tokens';

/** Keeps light letters readable over whatever a picture or a video shows. */
export const textOverPicture = {
  textShadowColor: tavioColors.Dim70Black,
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
};
