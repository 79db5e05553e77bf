/** Links into the app, and addresses that the system opens outside it. */
export interface Links {
  /** The link that started the app, if one did. */
  getInitial(): Promise<string | null>;
  onLink(handler: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
}
