import { FRESH_FOR_MS } from '@/data/queryClient';
import { untilNextChange } from '@/domain/votes';

interface Read<Answer> {
  state: { data: Answer | undefined; dataUpdatedAt: number };
}

/** How long an answer about votes counts as new: no longer than until one of them changes. */
export const freshUntilChange =
  <Answer>(votesOf: (answer: Answer) => Parameters<typeof untilNextChange>[0]) =>
  ({ state: { data, dataUpdatedAt } }: Read<Answer>): number => {
    const untilChange = data !== undefined && untilNextChange(votesOf(data), dataUpdatedAt);
    return Math.min(untilChange || FRESH_FOR_MS, FRESH_FOR_MS);
  };
