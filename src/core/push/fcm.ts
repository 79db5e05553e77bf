import { cloudPush } from '@/platform/cloudPush';

/** Cloud messaging of this device. Its library loads with the first call. */
export const fcm = () => cloudPush;
