export type AppStateName = 'active' | 'background' | 'inactive';

/** The system around the app: its alert, the back key, and whether the app is in front. */
export interface Shell {
  /** An alert that only its one button closes. Without a text it reads "OK" in the system's words. */
  alert(alert: { title: string; message: string; button?: string; onPress: () => void }): void;
  /** Leaves the app, as the back key does on its first page. A browser stays. */
  exit(): void;
  /** The latest handler is asked first; true means that it took the key. Returns the removal. */
  onBack(handler: () => boolean): () => void;
  appState(): AppStateName;
  onAppState(handler: (state: AppStateName) => void): () => void;
}
