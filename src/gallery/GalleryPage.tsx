import { lazy, Suspense, useDeferredValue } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useShownComponent } from './address';
import { groups, readable } from './galleries';
import { ComponentLink, GalleryIndex, Languages } from './GalleryIndex';

const INDEX_WIDTH = 200;

const sections = Object.fromEntries(
  Object.values(groups)
    .flatMap((members) => Object.entries(members))
    .map(([name, load]) => [
      name,
      lazy(async () => {
        const { examples } = await load();
        return {
          default: () =>
            examples.map(({ title, Example }) => (
              <View key={title} role="region" aria-label={title} style={styles.example}>
                <Text style={styles.title}>{title}</Text>
                <Example />
              </View>
            )),
        };
      }),
    ]),
);

/** One component at a time; the index stands beside it where there is room, else on a page of its own. */
export function GalleryPage() {
  // The last component stays until the next one has loaded.
  const name = useDeferredValue(useShownComponent());
  const Section = sections[name];
  const isWide = useWindowDimensions().width >= size.TAVIO_MAX_WIDTH + INDEX_WIDTH;

  return (
    <View style={styles.page}>
      {isWide && (
        <ScrollView style={styles.index} contentContainerStyle={styles.content}>
          <GalleryIndex />
        </ScrollView>
      )}
      <View style={styles.main}>
        <View style={styles.bar}>
          {isWide || !Section ? <View /> : <ComponentLink name="" text="Components" />}
          <Languages />
        </View>
        <Suspense>
          <ScrollView key={name} contentContainerStyle={styles.content}>
            {Section ? (
              <>
                <Text role="heading" style={tavioTypography.TitleB20}>
                  {readable(name)}
                </Text>
                <Section />
              </>
            ) : (
              !isWide && <GalleryIndex />
            )}
          </ScrollView>
        </Suspense>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    backgroundColor: tavioColors.Mono900,
  },
  index: { flexGrow: 0, width: INDEX_WIDTH },
  main: { flex: 1, maxWidth: size.TAVIO_MAX_WIDTH },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: tavioColors.Mono750,
  },
  content: { padding: 16, gap: 24 },
  example: { gap: 12 },
  title: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
});
