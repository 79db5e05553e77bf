import Constants from 'expo-constants';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { Device, DeviceLocale } from './contract';

const DEVICE_ID_KEY = 'phone.deviceId';

function deviceId(): string {
  const known = localStorage.getItem(DEVICE_ID_KEY);
  if (known) return known;
  const created = crypto.randomUUID();
  localStorage.setItem(DEVICE_ID_KEY, created);
  return created;
}

function toLocale(tag: string): DeviceLocale {
  const locale = new Intl.Locale(tag);
  return {
    tag,
    languageCode: locale.language,
    // What the tag leaves out is found when it is read: the browser takes its time for it.
    get regionCode() {
      return locale.region ?? locale.maximize().region ?? '';
    },
    get scriptCode() {
      return locale.maximize().script ?? '';
    },
  };
}

/** The browser build stands for an Android phone of our own making. */
export const device: Device = {
  os: 'android',
  apiLevel: 35,
  packageId: Constants.expoConfig?.android?.package ?? '',
  appVersion: Constants.expoConfig?.version ?? '',
  deviceId: deviceId(),
  locales: () => {
    const [first = 'en-US', ...others] = simulatedPhone.localeTags();
    return [toLocale(first), ...others.map(toLocale)];
  },
};
