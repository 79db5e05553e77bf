export interface AttributionOptions {
  devKey: string;
  appId: string;
  isDebug: boolean;
  /** How long the first report may wait for the user's answer about tracking, where one is asked. */
  timeToWaitForATTUserAuthorization: number;
  onDeepLinkListener: boolean;
  onInstallConversionDataListener: boolean;
  /** Sends nothing before `start`. */
  manualStart: boolean;
}

export interface AttributedLink {
  /** "FOUND", "NOT_FOUND" or "ERROR" */
  status: string;
  data?: { deep_link_value?: string };
}

/** Tells which campaign brought a user, and opens the link that the campaign promised. */
export interface Attribution {
  /** Resolves with the service's answer. */
  init(options: AttributionOptions): Promise<string>;
  setCustomerUserId(id: string, onConfirmed: () => void): void;
  /** May come before `init` has ended; reports go out once both are done. */
  start(): void;
  logEvent(name: string, values: Record<string, unknown>): void;
  /** Returns the removal. */
  onDeepLink(handler: (link: AttributedLink) => void): () => void;
}
