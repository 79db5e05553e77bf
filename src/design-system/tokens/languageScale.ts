import { device } from '@/platform/device';

const FULL_SIZE_LANGUAGES = ['en', 'ko'];

/**
 * Latin and Korean texts are drawn at the table's size, all others a little smaller. The device's
 * language counts, not the app's, and only the one it has at start.
 */
const factor = FULL_SIZE_LANGUAGES.includes(device.locales()[0].languageCode) ? 1 : 0.9;

export const scaledByLanguage = (value: number) => value * factor;
