import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { LongList } from '@/design-system/components/longList';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

interface Comment {
  id: number;
  name: string;
  picture: string;
  text: string;
}

const FANS = ['vellora-Ilvane', 'vellora-Mireth', 'pyxane-Korva', 'ondrel-Kestan', 'pyxane-Zelmy'];
const TEXTS = [
  'What a stage!',
  '오늘 무대 정말 최고였어요. 다음 주에도 꼭 볼게요!',
  'I have waited for this song since the first teaser, and it is even better than I thought it would be.',
  'The card of the second season is still my favourite. It hangs beside my desk, and everybody who comes by asks about it.',
];

const COMMENTS: Comment[] = Array.from({ length: 5000 }, (_, index) => {
  const fan = FANS[index % FANS.length] ?? '';
  return {
    id: index + 1,
    name: `${fan.split('-')[1]} ${index + 1}`,
    picture: `/assets/member-${fan.toLowerCase()}.webp`,
    text: TEXTS[(index * 7) % TEXTS.length] ?? '',
  };
});

function Row({ name, picture, text }: Comment) {
  return (
    <View role="listitem" style={styles.row}>
      <Image source={picture} recyclingKey={name} style={styles.picture} accessibilityLabel="" />
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

function Comments() {
  return (
    <View style={styles.frame}>
      <LongList
        data={COMMENTS}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Row {...item} />}
      />
    </View>
  );
}

export const examples: Example[] = [{ title: '5,000 comments', Example: Comments }];

const styles = StyleSheet.create({
  frame: { height: 600 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: tavioColors.Mono700 },
  words: { flex: 1, gap: 2 },
  name: { ...tavioTypography.SubtitleSB14, color: tavioColors.Mono300 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
