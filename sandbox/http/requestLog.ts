export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  status: number;
  encrypted: boolean;
  /** Whether a bearer token came along; never the token. */
  bearer: boolean;
  body: unknown;
}

export interface LoggedRequest extends ReceivedRequest {
  /** Counted from 1. */
  n: number;
}

/** What the app asked the backend, for tests that count and compare requests. */
export class RequestLog {
  private requests: ReceivedRequest[] = [];

  /** The body and the status follow while the request is answered. */
  add(request: ReceivedRequest): void {
    this.requests.push(request);
  }
  since(n: number): LoggedRequest[] {
    return this.requests.slice(n).map((request, index) => ({ n: n + index + 1, ...request }));
  }
}
