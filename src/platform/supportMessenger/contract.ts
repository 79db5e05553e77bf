export interface MessengerUser {
  pluginKey: string;
  memberId: string;
  profile: { name: string; address: string; email: string; birth: string };
  appVersion: string;
  appearance: 'dark' | 'light';
}

/** The conversation between a user and the support team. */
export interface SupportMessenger {
  boot(user: MessengerUser): Promise<void>;
  /** Ends the user's session: their conversation can't be opened any more. */
  shutdown(): void;
  setLanguage(language: 'ko' | 'en'): void;
  /** The floating button that the service may draw over the app. */
  hideLauncher(): void;
  open(): void;
}
