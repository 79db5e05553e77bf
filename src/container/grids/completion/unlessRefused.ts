import { isRefusedForGood } from '@/data';

/** The answer's body, or nothing when the server refuses for good. */
export const unlessRefused = <Body>(answer: Promise<{ data: Body }>): Promise<Body | undefined> =>
  answer.then(
    ({ data }) => data,
    (failure: unknown) => {
      if (!isRefusedForGood(failure)) throw failure;
      return undefined;
    },
  );
