import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  DarkLabel,
  DarkMainCard,
  DarkMultiColumnCard,
  DarkSingleColumnCard,
  DarkTimeStampFullWidth,
  EndedSolvaneListItem,
  HorizontalImageCard,
  OutlinedCardSlot,
  RankLabel,
  SnappableFlatList,
} from '@/design-system/components';
import { HorizontalSpacer } from '@/design-system/components/spacers';
import { colors } from '@/design-system/tokens';
import type { Example } from './example';

const BANNER = '/assets/group-vellora.webp';
const member = (name: string) => `/assets/member-vellora-${name}.webp`;
const LONG_TITLE =
  'Which of our songs shall open every evening of the long winter tour through eleven cities?';

const doNothing = () => {};
const hoursAhead = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>;

function Labels() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {['grand', 'solo', 'event'].map((type) => (
        <DarkLabel key={type} type={type} />
      ))}
      <DarkLabel />
      <DarkLabel labelText={t('SOLVANE_END_SIMPLE')} />
      <DarkLabel type="grand" labelText={t('SOLVANE_END_SIMPLE')} />
      {[1, 2, 11, 22].map((rank) => (
        <RankLabel key={rank} rank={rank} />
      ))}
    </View>
  );
}

function TimeStamps() {
  const { t } = useTranslation();
  const [end] = useState(() => hoursAhead(73));
  return (
    <Wide>
      <View style={styles.column}>
        <DarkTimeStampFullWidth isActive timeStampInfoText={end} />
        <DarkTimeStampFullWidth isActive disabled timeStampInfoText={end} />
        <DarkTimeStampFullWidth
          timeStampInfoText={t('SOLVANE_OPEN_SCHEDULE', { entireStartDate: '03.08 21:00' })}
        />
        <DarkTimeStampFullWidth timeStampInfoText={t('SOLVANE_AGGREGATING')} />
        <DarkTimeStampFullWidth disabled timeStampInfoText={t('SOLVANE_END')} />
      </View>
    </Wide>
  );
}

function MainCards() {
  const { t } = useTranslation();
  const [end] = useState(() => hoursAhead(5.2));
  return (
    <View style={styles.column}>
      <DarkMainCard
        onPress={doNothing}
        imageUrl={BANNER}
        mainTitleText="The song that opens the tour"
        isActive
        timeStampInfoText={end}
        labelType="grand"
        pollsLength={1}
        ongoingPollIdx={0}
      />
      <DarkMainCard
        onPress={doNothing}
        imageUrl={BANNER}
        mainTitleText={LONG_TITLE}
        timeStampInfoText={t('SOLVANE_OPEN_SCHEDULE', { entireStartDate: '03.08 21:00' })}
        labelType="event"
        pollsLength={3}
        ongoingPollIdx={1}
      />
      <DarkMainCard
        imageUrl={BANNER}
        mainTitleText="Can't be pressed"
        timeStampInfoText="not determined"
        pollsLength={0}
        ongoingPollIdx={0}
      />
    </View>
  );
}

const between = () => <HorizontalSpacer size={12} />;

function Polls() {
  const { t } = useTranslation();
  const poll = {
    stateLabelText: t('SOLVANE_UPCOMING_VOTE_SIMPLE'),
    subInfoText: '03.08 21:00',
    pollsLength: 4,
  };
  const polls = [
    { ...poll, imageUrl: member('mireth'), mainTitleText: 'The stage', pollIdx: 2 },
    { ...poll, imageUrl: member('senoa'), mainTitleText: LONG_TITLE, pollIdx: 3 },
    {
      ...poll,
      imageUrl: member('ilvane'),
      mainTitleText: 'The encore',
      slotName: 'Centre',
      candidateName: 'Ilvane',
      rank: 1,
    },
    { ...poll, imageUrl: '', mainTitleText: 'Without a picture', rank: 112 },
  ];
  return (
    <Wide>
      <SnappableFlatList
        horizontal
        data={polls}
        snapPageWidth={140}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={between}
        renderItem={({ item }) => <DarkSingleColumnCard {...item} />}
      />
    </Wide>
  );
}

const SLOTS = [
  {
    imageUrl: member('tovelle'),
    slotTitle: 'Centre',
    slotChoice: 'Tovelle',
    mainTitleText: '12k VUNO',
  },
  {
    imageUrl: member('yorune'),
    slotTitle: 'The first voice of the second verse',
    slotChoice: 'Yorune',
    mainTitleText: '9,999 VUNO',
    subInfoText: 'Her first time',
  },
];

function Outcomes() {
  const { t } = useTranslation();
  const label = { stateLabelText: t('SOLVANE_END_SIMPLE'), pollIdx: 1, pollsLength: 3 };
  return (
    <Wide>
      <View style={styles.panel}>
        <DarkMultiColumnCard {...label} detailsList={SLOTS} />
        <DarkMultiColumnCard rank={1} detailsList={SLOTS} />
        <DarkMultiColumnCard rank={2} detailsList={SLOTS.slice(0, 1)} />
        <DarkMultiColumnCard {...label} detailsList={[]} />
      </View>
    </Wide>
  );
}

const CHOICES = [
  { imgUrl: member('mireth'), titleText: 'Mireth', descriptionText: 'Sings it from the balcony' },
  { imgUrl: member('senoa'), titleText: LONG_TITLE, descriptionText: LONG_TITLE },
];

function Choices() {
  const [chosen, setChosen] = useState(0);
  return (
    <View style={styles.column}>
      {CHOICES.map((choice, index) => (
        <HorizontalImageCard
          key={index}
          {...choice}
          selected={index === chosen}
          onPress={() => setChosen(index)}
        />
      ))}
    </View>
  );
}

function Slots() {
  const states = [{}, { focused: true }, { filled: true }, { filled: true, focused: true }];
  return (
    <View style={styles.row}>
      {states.map((state, index) => (
        <OutlinedCardSlot
          key={index}
          {...state}
          cardIdx={index + 1}
          imgUrl="/assets/cards/vellora-aurora01-mireth-101d.webp"
          onPress={doNothing}
        />
      ))}
    </View>
  );
}

const PastVotes = () => (
  <Wide>
    <EndedSolvaneListItem
      onPress={doNothing}
      imageUrl={BANNER}
      solvaneTitleText={'One evening\nin two halves\nand an encore'}
      solvaneUsedVuno={1_234_567}
      solvaneType="grand"
    />
    <EndedSolvaneListItem
      onPress={doNothing}
      imageUrl={member('senoa')}
      solvaneTitleText={LONG_TITLE}
      solvaneUsedVuno={0}
      solvaneType="event"
    />
    <EndedSolvaneListItem
      onPress={doNothing}
      imageUrl=""
      solvaneTitleText="Without a picture"
      solvaneUsedVuno={12_500}
    />
  </Wide>
);

export const examples: Example[] = [
  { title: 'Labels', Example: Labels },
  { title: 'Time left', Example: TimeStamps },
  { title: 'Votes', Example: MainCards },
  { title: 'Polls', Example: Polls },
  { title: 'Outcomes of polls', Example: Outcomes },
  { title: 'Choices of a poll', Example: Choices },
  { title: 'Past votes', Example: PastVotes },
  { title: 'Places for cards', Example: Slots },
];

const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  column: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  list: { paddingHorizontal: 20 },
  panel: { alignItems: 'flex-start', gap: 12, padding: 20, backgroundColor: colors.mono800 },
});
