import { lazy, useState, type ComponentType, type FunctionComponent } from 'react';

/** By when the failure view stands. Sooner, the screen that fails would load again at once, and again. */
const FORGET_AFTER_MS = 1000;

/**
 * Like `lazy`, which holds on to a failure as long as the app lives. Here a later visit loads anew: a
 * browser that had lost its network may have one by then.
 */
export function lazyAgain<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): FunctionComponent<Props> {
  let current: ComponentType<Props> | undefined;
  const create = () =>
    lazy(async () => {
      try {
        return await load();
      } catch (failure) {
        setTimeout(() => (current = undefined), FORGET_AFTER_MS);
        throw failure;
      }
    });

  return function LazyAgain(props: Props) {
    const [Content] = useState(() => (current ??= create()));
    return <Content {...props} />;
  };
}
