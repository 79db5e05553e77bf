export interface DeviceLocale {
  /** As the device writes it: "ko-KR", "zh-Hant-TW". */
  tag: string;
  languageCode: string;
  regionCode: string;
  /** "Hans", "Hant" …, where the device tells it. */
  scriptCode: string;
}

export interface Device {
  readonly os: string;
  /** The Android API level. */
  readonly apiLevel: number;
  /** The id under which the phone knows the app. */
  readonly packageId: string;
  readonly appVersion: string;
  readonly deviceId: string;
  /** Preferred first; never empty. */
  locales(): [DeviceLocale, ...DeviceLocale[]];
}
