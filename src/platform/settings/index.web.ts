import { browserStart } from '../phone/start';
import { settingsFrom } from './contract';

/** The sandbox writes the settings into the page that it serves. */
export const settings = settingsFrom(browserStart.settings);
