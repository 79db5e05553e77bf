export { prepareVideoPath, saveImageToCameraRoll } from './saveImageToCameraRoll';
export { shareBase64Image } from './shareBase64Image';
