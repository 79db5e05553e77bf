import { Suspense, useState, type ComponentType } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import { afterFirstScreen } from './firstScreen';

/**
 * A component that no start needs, but that has to be at hand soon after: its code follows the first
 * screen. Overlays are such, since the libraries that move them are larger than all that a start needs.
 */
export function late<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  const Lazy = lazyAgain(async () => ({ default: await load() }));
  afterFirstScreen(() => {
    load().then(
      (component) => (loaded = component),
      // Without a network it is asked for again when somebody wants to see it.
      () => undefined,
    );
  });

  return function Late(props: Props) {
    // What has been loaded shows at once, which `lazy` alone would not do.
    const [Content] = useState(() => loaded ?? Lazy);
    return (
      <Suspense>
        <Content {...props} />
      </Suspense>
    );
  };
}
