export * from './icons';
export * from './images';
export * from './animations';
export { default as TEXT_TAVIO } from './tavio.png';
export { default as IMAGE_APPICON } from './appicon.png';
