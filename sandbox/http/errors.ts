/** Ends a request with a status and the error body that the app reads. */
export class ApiError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    /** Some refusals differ in nothing else. */
    readonly text?: string,
  ) {
    super(code);
  }
}
