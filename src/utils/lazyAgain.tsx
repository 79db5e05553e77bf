import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';

/**
 * A component whose code loads when it is first drawn; until then it draws nothing. React's own `lazy`
 * would keep the place empty for at least 300 ms, and hold on to a failure as long as the app lives.
 * Here a later visit loads anew: a browser that had lost its network may have one by then.
 */
export function lazyAgain<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): FunctionComponent<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyAgain(props: Props) {
    const [Content, setContent] = useState(() => loaded);
    // Asked for at once, and not only after the drawing.
    const [request] = useState(() => (loaded ? undefined : load()));

    useEffect(() => {
      request?.then(
        (module) => {
          loaded = module.default;
          setContent(() => loaded);
        },
        (failure: unknown) =>
          setContent(() => {
            // Thrown while drawing, it reaches the failure view around.
            throw failure;
          }),
      );
    }, [request]);

    return Content && <Content {...props} />;
  };
}
