/** The hosted cloud platform's analytics, as far as the app uses them: what is known of a user. */
export interface CloudAnalytics {
  setUserProperty(name: string, value: string): void;
  setUserProperties(properties: Record<string, string>): void;
}
