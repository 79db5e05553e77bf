import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { addressWith, showComponent, useShownComponent } from './address';
import { groups, readable } from './galleries';

/** A link of the browser's own, so that it also opens in a new tab. */
const href = (address: string): object => ({ href: address });

interface ComponentLinkProps {
  /** Empty for the index. */
  name: string;
  text: string;
}

export function ComponentLink({ name, text }: ComponentLinkProps) {
  const isShown = useShownComponent() === name;
  return (
    <Pressable
      {...href(addressWith('c', name))}
      role="link"
      onPress={(event) => {
        const { ctrlKey, metaKey } = event.nativeEvent as unknown as MouseEvent;
        if (ctrlKey || metaKey) return;
        event.preventDefault();
        showComponent(name);
      }}
      style={styles.link}
    >
      <Text style={[styles.name, isShown && styles.current]}>{text}</Text>
    </Pressable>
  );
}

/** All components by group. */
export function GalleryIndex() {
  return Object.entries(groups).map(([group, members]) => (
    <View key={group} style={styles.group}>
      <Text role="heading" style={styles.heading}>
        {group}
      </Text>
      {Object.keys(members).map((name) => (
        <ComponentLink key={name} name={name} text={readable(name)} />
      ))}
    </View>
  ));
}

const LANGUAGES = {
  en: 'English',
  ko: '한국어',
  ja: '日本語',
  'zh-Hans': '简体',
  'zh-Hant': '繁體',
};

/** The language is the device's, which a page reads when it loads. */
export function Languages() {
  useShownComponent();
  const current = new URLSearchParams(location.search).get('lang');
  return (
    <View style={styles.languages}>
      {Object.entries(LANGUAGES).map(([tag, name]) => (
        <Pressable
          key={tag}
          {...href(addressWith('lang', tag))}
          role="link"
          style={styles.link}
          hitSlop={4}
        >
          <Text style={[styles.language, tag === current && styles.current]}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingBottom: 16 },
  heading: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
  link: { paddingVertical: 10 },
  name: { ...tavioTypography.BodyM16, color: tavioColors.Mono300 },
  languages: { flexDirection: 'row', gap: 12 },
  language: { ...tavioTypography.CaptionM12, lineHeight: 24, color: tavioColors.Mono500 },
  current: { color: tavioColors.Violet300 },
});
