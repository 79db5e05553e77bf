import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog, type DialogProps } from '@/design-system/overlays/dialog';
import { WebPage } from '@/platform/webPage';
import type { WebPageProps } from '@/platform/webPage/contract';

const HIGHEST = 545;
/** Leaves the buttons on the screen of a small phone. */
const SHARE_OF_WINDOW = 0.7;

/** A page of the web to read, with the answers to it below. */
export function PageDialog({ url, headers, ...dialog }: WebPageProps & DialogProps) {
  const window = useWindowDimensions();
  return (
    <Dialog {...dialog} containerStyle={styles.container}>
      <View style={[styles.page, { height: Math.min(HIGHEST, window.height * SHARE_OF_WINDOW) }]}>
        <WebPage url={url} headers={headers} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: 16 },
  page: { overflow: 'hidden', borderRadius: 8 },
});
