import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { HorizontalImageCard } from '@/design-system/components/dark';
import { SnappableFlatList } from '@/design-system/components/lists';
import { tavioColors } from '@/design-system/tokens';
import type { PollChoice } from '@/domain/votes';

interface PollChoiceListProps {
  pollChoices: PollChoice[];
  chosenIdx: number;
  onChoose: (index: number) => void;
}

/** What fans can vote for. The list fades out below what stands above it. */
export function PollChoiceList({ pollChoices, chosenIdx, onChoose }: PollChoiceListProps) {
  return (
    <View style={styles.area}>
      <SnappableFlatList
        data={pollChoices}
        extraData={chosenIdx}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <HorizontalImageCard
            imgUrl={item.txImageUrl}
            titleText={item.title}
            descriptionText={item.description}
            selected={index === chosenIdx}
            onPress={() => onChoose(index)}
          />
        )}
        ItemSeparatorComponent={Gap}
        snapPageWidth={CARD + GAP}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      <LinearGradient
        pointerEvents="none"
        colors={[tavioColors.Mono900, `${tavioColors.Mono900}00`]}
        style={styles.fade}
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const CARD = 66;
const GAP = 12;
/** It ends where the first card rests: a dimmed choice would look like one that can't be chosen. */
const FADE = 30;
const styles = StyleSheet.create({
  area: { flex: 1, width: '100%', maxWidth: 430, alignSelf: 'center' },
  // The last card can be scrolled clear of the button.
  content: { paddingTop: FADE, paddingBottom: 154 },
  gap: { height: GAP },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: FADE },
});
