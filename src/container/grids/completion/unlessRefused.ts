import { isAxiosError } from 'axios';
import { shouldRetry } from '@/data';

const MAY_PASS = [401, 408, 429];

function isRefusal(failure: unknown): boolean {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
  return status >= 400 && status < 500 && !MAY_PASS.includes(status) && !shouldRetry(0, failure);
}

/** The answer's body, or nothing when the server refuses for good. */
export const unlessRefused = <Body>(answer: Promise<{ data: Body }>): Promise<Body | undefined> =>
  answer.then(
    ({ data }) => data,
    (failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
      return undefined;
    },
  );
