import * as animations from './animations';
import IMAGE_APPICON from './appicon.png';
import { atScreenScale } from './atScreenScale';
import * as icons from './icons';
import * as images from './images';
import TEXT_TAVIO from './tavio.png';

/** Every picture and animation that is packed with the app, by name. */
export const assets = {
  ...atScreenScale({ ...icons, ...images, TEXT_TAVIO, IMAGE_APPICON }),
  ...animations,
};
