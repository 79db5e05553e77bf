export { TavioVosselThumbnail } from './TavioVosselThumbnail';
export * from './vosselRules';
