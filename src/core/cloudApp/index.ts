import { device } from '@/platform/device';

/** The app as the hosted cloud platform knows it. Its services take it to know whom they serve. */
export interface CloudApp {
  readonly id: string;
}

let handle: { readonly app: CloudApp } | undefined;

export const firebase = () => (handle ??= { app: { id: device.packageId } });
