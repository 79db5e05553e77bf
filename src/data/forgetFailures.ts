import { getQueryClient } from './queryClient';

/** Forgets the reads that brought nothing, so that whoever draws them again also asks again. */
export function forgetFailures(): void {
  getQueryClient().removeQueries({
    predicate: ({ state }) => state.status === 'error' && state.data === undefined,
  });
}
