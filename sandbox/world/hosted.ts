import type { ServiceEvent } from '@/platform/hosted/hostedService';
import { maskSecrets } from '../http/maskSecrets';

export interface ReceivedCall {
  n: number;
  at: string;
  service: string;
  operation: string;
  body: unknown;
}

/**
 * What passes between the app and the hosted services: the calls that they received, which tests
 * read, and the events that they send, which the app collects.
 */
export class Hosted {
  readonly received: ReceivedCall[] = [];
  private events: ServiceEvent[] = [];
  private waiting = new Set<() => void>();

  record(service: string, operation: string, body: unknown): void {
    this.received.push({
      n: this.received.length + 1,
      at: new Date().toISOString(),
      service,
      operation,
      body: maskSecrets(body),
    });
  }

  send(service: string, name: string, data: unknown): void {
    this.events.push({ n: this.events.length + 1, service, name, data });
    this.waiting.forEach((wake) => wake());
  }

  /** Events after `since`; without any it waits for the next one, or for the time to run out. */
  async after(since: number, waitMs: number): Promise<{ last: number; events: ServiceEvent[] }> {
    const from = since < 0 ? this.events.length : since;
    if (this.events.length <= from) {
      await new Promise<void>((resolve) => {
        const wake = () => {
          clearTimeout(timer);
          this.waiting.delete(wake);
          resolve();
        };
        const timer = setTimeout(wake, waitMs);
        this.waiting.add(wake);
      });
    }
    return { last: this.events.length, events: this.events.slice(from) };
  }

  /** An app that goes on after a reset counts from the start again, so it misses no event. */
  close(): void {
    this.events = [];
    this.waiting.forEach((wake) => wake());
  }
}
