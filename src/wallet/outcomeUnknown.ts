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

/** Finds the error within those that the chain library has wrapped around it. */
export function outcomeUnknownIn(failure: unknown): TransactionOutcomeUnknownError | undefined {
  if (failure instanceof TransactionOutcomeUnknownError) return failure;
  return failure instanceof Error ? outcomeUnknownIn(failure.cause) : undefined;
}
