import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SCREEN_STYLE } from '@/design-system/theme';
import { ComingSoonMessage } from '../main/ComingSoonMessage';

/** A tab whose feature is on its way. The way to the other artists is there already. */
export default function ComingSoonTab() {
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.ARTIST_SHOP_VUNO} onLeftClick={openArtistChangeBottomSheet} />
      <View style={styles.content}>
        <ComingSoonMessage />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
