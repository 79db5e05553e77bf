import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  DarkBoardContainer,
  DarkBottomSheetCTA,
  DarkButtonSegmented,
  DarkButtonStack,
  DarkCTAButton,
  DarkDetailTitleContainer,
  DarkGradientResultImageContainer,
  DarkImageTitleContainer,
  DarkOptionTab,
  DarkSubtitleAccordion,
  DarkSubtitleContainer,
  DarkTotalSortFilter,
  DetailTextContainer,
  EllipseButton,
  OutlinedLabelAvatar,
  SolvaneMainInfoContainer,
  VideoContainer,
} from '@/design-system/components';
import { TextButton } from '@/design-system/components/buttons';
import { StarGuideIcon } from '@/design-system/icons';
import type { Example } from './example';
import { SmallPhone } from './SmallPhone';

const BANNER = '/assets/group-vellora.webp';
const LONG_TEXT =
  'Which of our songs shall open every evening of the long winter tour through eleven cities?';

const doNothing = () => {};

const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>;

function CallsToAction() {
  const { t } = useTranslation();
  const button = { buttonText: t('SOLVANE_DO_VOTE'), onPress: doNothing };
  return (
    <View style={styles.column}>
      <DarkCTAButton {...button} buttonType="primary" />
      <DarkCTAButton {...button} />
      <DarkCTAButton {...button} disabled />
      <View style={styles.row}>
        <EllipseButton buttonText={t('SOLVANE_CONFIRM')} onPress={doNothing} />
        <EllipseButton buttonText={t('SOLVANE_CONFIRM')} onPress={doNothing} disabled />
      </View>
      <DarkButtonStack buttonText={t('SOLVANE_RESULT_VIEW_DETAIL')} onPress={doNothing} />
    </View>
  );
}

function Switches() {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(0);
  const views = [t('SOLVANE_RESULT'), t('SOLVANE_RESULT_MY')];
  const tabs = { selectedTabIdx: selected, setSelectedTabIdx: setSelected };
  return (
    <Wide>
      <View style={styles.column}>
        <DarkButtonSegmented {...tabs} tabTitleList={views} />
        <DarkButtonSegmented {...tabs} tabTitleList={[...views, LONG_TEXT, t('SOLVANE_END')]} />
        <View style={styles.inset}>
          <DarkOptionTab {...tabs} optionTextList={views} />
        </View>
      </View>
    </Wide>
  );
}

const Panels = () => (
  <Wide>
    <View style={styles.column}>
      <DarkBottomSheetCTA state="ongoing" onCTAButtonPress={doNothing} />
      {['ongoing', 'upcoming', 'aggregating', 'ended'].map((state) => (
        <DarkBottomSheetCTA
          key={state}
          state={state}
          vunoAmount={1_234_567}
          onCTAButtonPress={doNothing}
        />
      ))}
    </View>
  </Wide>
);

const Head = () => (
  <Wide>
    <DarkImageTitleContainer imageUrl={BANNER} titleText={LONG_TEXT} />
    <SolvaneMainInfoContainer
      subText="Three polls, one for each act."
      labelType="grand"
      pollsLength={3}
      ongoingPollIdx={1}
      outerContainerStyle={styles.info}
    />
    <SolvaneMainInfoContainer
      subText={`${LONG_TEXT} ${LONG_TEXT}`}
      pollsLength={1}
      ongoingPollIdx={0}
      outerContainerStyle={styles.longInfo}
    />
  </Wide>
);

function Results() {
  const { t } = useTranslation();
  const [opened, setOpened] = useState<string>(LONG_TEXT);
  const total = { title: t('SOLVANE_RESULT_ALL_VUNO'), value: '1,234,567,890' };
  const own = [
    { title: t('SOLVANE_MY_CONTRIBUTE_USED_VUNO'), value: '1234567' },
    { title: t('SOLVANE_MY_CONTRIBUTE_RANK'), value: '22nd' },
  ];
  return (
    <Wide>
      <View style={styles.column}>
        <DarkBoardContainer titleValuePairList={[total]} />
        <DarkBoardContainer titleValuePairList={own} />
        <DarkSubtitleContainer
          text={t('SOLVANE_RESULT_OUR_FINAL_SELECT')}
          icon={<StarGuideIcon width={24} />}
        />
        <DarkGradientResultImageContainer imageUrl={BANNER} titleText={LONG_TEXT} />
        <DarkSubtitleContainer text={t('SOLVANE_RESULT_CONTRIBUTORS')} />
        {['The encore', LONG_TEXT].map((PollTitle) => (
          <DarkSubtitleAccordion
            key={PollTitle}
            text={t('SOLVANE_VOTES_BY_CANDIDATE_RESULT', { PollTitle })}
            isOpened={opened === PollTitle}
            onPress={() => setOpened(opened === PollTitle ? '' : PollTitle)}
          />
        ))}
        <DarkTotalSortFilter totalNum={7} filterText={t('SOLVANE_SORT_LATEST')} />
      </View>
    </Wide>
  );
}

const Story = () => (
  <Wide>
    {['start', 'center', 'end'].map((align) => (
      <View key={align}>
        <DarkDetailTitleContainer text="Eleven cities" align={align} />
        <DetailTextContainer text={LONG_TEXT} align={align} />
      </View>
    ))}
    <DarkDetailTitleContainer text={LONG_TEXT} />
  </Wide>
);

function Films() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const film = { videoUrl: '/assets/clip-vellora.mp4', thumbnailUrl: BANNER };
  return (
    <View style={styles.column}>
      <VideoContainer {...film} useController allowFullScreen />
      <VideoContainer {...film} />
      <TextButton text="To another page" onPress={() => navigate('Other')} />
    </View>
  );
}

function Other() {
  const { goBack } = useNavigation();
  return <TextButton text="Back to the films" onPress={goBack} />;
}

function People() {
  const [chosen, setChosen] = useState('Mireth');
  return (
    <View style={styles.row}>
      {['Mireth', 'Senoa', 'Ilvane'].map((name) => (
        <OutlinedLabelAvatar
          key={name}
          imageUrl={`/assets/member-vellora-${name.toLowerCase()}.webp`}
          labelText={name}
          focused={name === chosen}
          disabled={name === 'Ilvane'}
          onPress={() => setChosen(name)}
        />
      ))}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Calls to action', Example: CallsToAction },
  { title: 'Switches', Example: Switches },
  { title: 'Foot of a vote', Example: Panels },
  { title: 'Head of a vote', Example: Head },
  { title: 'Results', Example: Results },
  { title: 'Story of a vote', Example: Story },
  { title: 'Films', Example: () => <SmallPhone height={520} screens={{ Films, Other }} /> },
  { title: 'People', Example: People },
];

const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  column: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  inset: { paddingHorizontal: 20 },
  info: { marginTop: 13 },
  longInfo: { marginBottom: 64 },
});
