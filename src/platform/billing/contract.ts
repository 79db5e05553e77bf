/** The connection to the phone's store. */
export interface Billing {
  open(): Promise<void>;
  end(): Promise<void>;
}
