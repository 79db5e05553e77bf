import type { AxiosResponse } from 'axios';
import { wait } from '@/utils/wait';

/** Holds back the answers of some addresses in development, to see how screens wait for them. */
export const responseDelayInterceptor =
  (urlParts: string[], delayMs: number) => async (answer: AxiosResponse) => {
    if (urlParts.some((part) => answer.config.url?.includes(part))) {
      await wait(delayMs);
    }
    return answer;
  };
