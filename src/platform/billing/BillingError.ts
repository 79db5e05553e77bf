/** A failure as the store names it, such as "E_USER_CANCELLED". */
export class BillingError extends Error {
  constructor(
    readonly code: string,
    message = code,
    /** What was to be bought, where the store says so. */
    readonly productId?: string,
  ) {
    super(message);
  }
}
