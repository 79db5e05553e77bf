import { callService } from '../hosted/hostedService';

export interface SocialSdkSettings {
  appId: string;
  clientToken: string;
  automaticAppEvents: boolean;
  advertiserIdCollection: boolean;
  advertiserTracking: boolean;
}

/** The social network learns that the app was opened, and through which advertisement. */
export const socialSdk = {
  initialize: (settings: SocialSdkSettings): Promise<void> =>
    callService('social', 'initialize', { ...settings }),
};
