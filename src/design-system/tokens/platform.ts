import { device } from '@/platform/device';

/** The platform's name: "android". */
export const os = device.os;
