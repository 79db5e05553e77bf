import { callService } from './hostedService';

export type Report = (operation: string, body?: Record<string, unknown>) => void;

/**
 * Reports that nobody waits for. They arrive in the order in which they were made; those made while
 * others are on their way go together. What can't be sent is lost.
 */
export function createReporter(
  service: string,
  onLost: (count: number) => void = () => {},
): Report {
  const waiting: object[] = [];
  let sending = false;

  async function sendAll() {
    while (waiting.length > 0) {
      const reports = waiting.splice(0);
      await callService(service, 'reports', { reports }).catch(() => onLost(reports.length));
    }
    sending = false;
  }

  return (operation, body = {}) => {
    waiting.push({ operation, body });
    if (sending) return;
    sending = true;
    // Later, so that what the user just did shows first.
    setTimeout(() => void sendAll());
  };
}
