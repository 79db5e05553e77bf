/** Whether the phone has a network. Null until the system has told. */
export type Connection = boolean | null;

export interface Reachability {
  isConnected(): Connection;
  /** Calls back after each change. Returns the removal. */
  onChange(handler: () => void): () => void;
}
