/** A failure as the store names it, such as "E_USER_CANCELLED". */
export class BillingError extends Error {
  constructor(
    readonly code: string,
    message = code,
  ) {
    super(message);
  }
}
