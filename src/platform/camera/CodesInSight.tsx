import {
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
  type CSSProperties,
} from 'react';
import { simulatedPhone } from '../phone/simulatedPhone';
import { PrintedThing, type Printed } from './PrintedThing';

/** How often a phone reports a code that stays in sight. */
const REPORT_MS = 200;

const shelf: CSSProperties = {
  position: 'absolute',
  insetInline: 0,
  bottom: 0,
  display: 'flex',
  gap: 12,
  padding: 16,
  overflowX: 'auto',
  scrollbarWidth: 'none',
};

const useHeldCode = () =>
  useSyncExternalStore(
    (notify) => simulatedPhone.events.on('code', notify),
    simulatedPhone.codeInSight,
  );

/** Cards and albums lie before the drawn camera: a press holds one up, the next puts it down. */
export function CodesInSight({ onCode }: { onCode: (text: string) => void }) {
  const [things, setThings] = useState<Printed[]>([]);
  const held = useHeldCode();

  const report = useEffectEvent(() => {
    if (held) onCode(held);
  });
  useEffect(() => {
    const timer = setInterval(() => report(), REPORT_MS);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    const request = new AbortController();
    fetch('/sandbox/codes', { signal: request.signal })
      .then(async (answer) => setThings((await answer.json()) as Printed[]))
      // `phone.showCode(text)` still serves.
      .catch(() => undefined);
    return () => request.abort();
  }, []);

  return (
    <>
      <div style={shelf}>
        {things.map((thing) => (
          <PrintedThing
            key={thing.text}
            thing={thing}
            width={48}
            onPress={() => simulatedPhone.showCode(held ? null : thing.text)}
          />
        ))}
      </div>
      {held && (
        <PrintedThing
          key={held}
          isHeld
          thing={things.find(({ text }) => text === held) ?? { text: held, kind: 'slip' }}
          width={340}
          onPress={() => simulatedPhone.showCode(null)}
        />
      )}
    </>
  );
}
