import * as Application from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { Device, DeviceLocale } from './contract';

export const device: Device = {
  os: Platform.OS,
  apiLevel: Number(Platform.Version),
  packageId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  deviceId: Application.getAndroidId() ?? '',
  locales: () =>
    getLocales().map((locale): DeviceLocale => ({
      tag: locale.languageTag,
      languageCode: locale.languageCode ?? 'en',
      regionCode: locale.regionCode ?? '',
      scriptCode: locale.languageScriptCode ?? '',
    })) as [DeviceLocale, ...DeviceLocale[]],
};
