import { crashReporting } from '@/platform/crashReporting';

export const crashlytics = () => crashReporting;
