export { colors } from './colors';
export { face, fonts } from './fonts';
export { heightRatioForVossel, widthRatioForVossel } from './cardRatio';
export { mipmapImageUri } from './mipmapImageUri';
export { os } from './platform';
export { tavioColors, type TavioColor } from './tavioColors';
export { tavioShadows } from './tavioShadows';
export { tavioTypography, type TypeStyle } from './tavioTypography';
export { typography } from './typography';
