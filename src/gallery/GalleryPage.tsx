import { lazy, Suspense } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { SCREEN_STYLE } from '@/design-system/theme';
import { galleries } from './galleries';

const LANGUAGES = ['en', 'ko', 'ja', 'zh-Hans', 'zh-Hant'];

const address = new URLSearchParams(location.search);

function open(change: Record<string, string>) {
  const next = new URLSearchParams(address);
  Object.entries(change).forEach(([name, value]) =>
    value ? next.set(name, value) : next.delete(name),
  );
  location.search = next.toString();
}

function Links({ param, values }: { param: string; values: string[] }) {
  const current = address.get(param) ?? '';
  return (
    <View style={styles.links}>
      {values.map((value) => (
        <Pressable key={value} role="link" onPress={() => open({ [param]: value })}>
          <Text style={[styles.link, value === current && styles.currentLink]}>
            {value || 'All'}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const sections = Object.entries(galleries).map(([name, load]) => ({
  name,
  Section: lazy(async () => {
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
}));

export function GalleryPage() {
  const only = address.get('c');
  const shown = sections.filter(({ name }) => !only || name === only);

  return (
    <ScrollView style={SCREEN_STYLE.container} contentContainerStyle={styles.content}>
      <Links param="lang" values={LANGUAGES} />
      <Links param="c" values={['', ...Object.keys(galleries)]} />
      {shown.map(({ name, Section }) => (
        <View key={name} style={styles.section}>
          <Text role="heading" style={styles.heading}>
            {name}
          </Text>
          <Suspense>
            <Section />
          </Suspense>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  link: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
  currentLink: { color: tavioColors.Violet300 },
  section: { gap: 24, paddingTop: 12, borderTopWidth: 1, borderTopColor: tavioColors.Mono750 },
  heading: tavioTypography.TitleB20,
  example: { gap: 12 },
  title: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
});
