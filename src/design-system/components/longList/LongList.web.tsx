import { Activity, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInFront } from '../../hooks/useIsInFront';
import type { LongListProps } from './longListProps';
import { RecycledList } from './RecycledList';

/**
 * A browser takes the size of whatever another tab or page covers. The list would measure itself anew,
 * draw all of its rows and lose its place, so it rests while it has no size.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const frame = useRef<View>(null);
  const [hasSize, setHasSize] = useState(true);
  // The size goes with the same drawing that covers the list, which may change it as well: a press often
  // marks a row and opens a page. What changes then waits for the fan to come back.
  const [drawn, setDrawn] = useState(props);
  if (useIsInFront() && drawn !== props) setDrawn(props);

  useEffect(() => {
    const observer = new ResizeObserver(([entry]) =>
      setHasSize(entry!.contentRect.width > 0 && entry!.contentRect.height > 0),
    );
    observer.observe(frame.current as unknown as Element);
    return () => observer.disconnect();
  }, []);

  return (
    <View ref={frame} style={styles.frame}>
      <Activity mode={hasSize ? 'visible' : 'hidden'}>
        <RecycledList {...drawn} />
      </Activity>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
