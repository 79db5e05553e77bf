/**
 * The transaction was sent and may still go through. Nobody may take the card for unsent or spend
 * the tokens again on the strength of this error.
 */
export class TransactionOutcomeUnknownError extends Error {
  override readonly name = 'TransactionOutcomeUnknownError';

  constructor(readonly hash: string) {
    super(`The outcome of transaction ${hash} is unknown`);
  }
}
