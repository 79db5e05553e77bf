/*
 * Renders a row of chips that narrow the posts by member and by tag, with a reset chip in front
 * while anything is chosen. The selections belong to the caller: presses are logged and passed on,
 * and the new state comes back through props. The member chip opens a sheet that starts from the
 * current members and hands over a new list when applied. Only the sheet's visibility is held
 * here, through useBottomSheet.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetArtistList } from '@/data';
import { ChipButton } from '@/design-system/components/buttons/ChipButton';
import { ChipResetButton } from '@/design-system/components/buttons/ChipResetButton';
import { MemberSelectBottomSheet } from '@/design-system/components/memberPicker';
import { ChevronDownIcon, ChevronUpIcon, type IconComponent } from '@/design-system/icons';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { CHIP_BUTTON_THEME } from '@/design-system/theme';
import type { ArtistMembers } from '@/domain/artist';
import type { MimoraTagFilter } from '@/domain/photoFeed';
import { membersText } from './membersText';

interface MemberMimoraFilterProps {
  artistList: ArtistMembers[];
  /** The chosen members. */
  selectedArtistFilter: ArtistMembers[];
  onPressApplyFilter: (members: ArtistMembers[]) => void;
  filterList: MimoraTagFilter[];
  selectedFilterList: MimoraTagFilter[];
  onPressFilterItem: (group: MimoraTagFilter) => void;
  resetFilter: () => void;
}

const FROM = { from: 'mimora' };

/**
 * Returns a component, not an element, as the chip's RightIcon expects. The four variants are made
 * once, outside of rendering; made anew in each render, they would be new component types and
 * React would remount the icon.
 */
const iconOf = (Icon: IconComponent, state: 'default' | 'activated') =>
  function Chevron() {
    return <Icon width={16} {...CHIP_BUTTON_THEME.Secondary[state].icon} />;
  };
const chevrons = {
  closed: {
    default: iconOf(ChevronDownIcon, 'default'),
    activated: iconOf(ChevronDownIcon, 'activated'),
  },
  open: {
    default: iconOf(ChevronUpIcon, 'default'),
    activated: iconOf(ChevronUpIcon, 'activated'),
  },
};

/** Whom and what the posts show: the members in a sheet, and a chip for each kind of picture. */
export function MemberMimoraFilter({
  artistList,
  selectedArtistFilter: members,
  onPressApplyFilter,
  filterList,
  selectedFilterList,
  onPressFilterItem,
  resetFilter,
}: MemberMimoraFilterProps) {
  const { t } = useTranslation();
  // The first chosen member stands for the whole selection, so the label assumes that all of them
  // belong to one group. With nobody chosen this is empty and no group is looked up by a real
  // name.
  const groupId = members[0]?.artistId ?? '';
  // Matches the group's name against the member's artistId. While the list isn't loaded or has no
  // match, the label falls back to that id.
  const group = useGetArtistList().artistList?.find(({ name }) => name === groupId);
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_MULTI_MEMBER_FILTER, FROM),
    onClose: () => logEvent(ANALYTICS_EVENT_KEY.CLICK_MULTI_MEMBER_FILTER_CLOSE, FROM),
  });
  const hasMembers = members.length > 0;
  // Compares by content and not by object, so a tag stays on even if the two lists hold different
  // copies. Content is also the chip's key and label, and so has to be unique within filterList.
  const isOn = ({ content }: MimoraTagFilter) =>
    selectedFilterList.some((selected) => selected.content === content);

  const pressGroup = (pressed: MimoraTagFilter) => {
    // Logs the state that the press leads to: a chip that is on now is reported as 'off'. It has
    // to be worked out from the selection before the caller changes it.
    const status = isOn(pressed) ? 'off' : 'on';
    const properties = { type: pressed.filterGroup, status };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_TYPE_FILTER, properties);
    onPressFilterItem(pressed);
  };

  return (
    <View style={styles.row}>
      {(hasMembers || selectedFilterList.length > 0) && (
        <ChipResetButton onPress={resetFilter} style={styles.reset} />
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        <ChipButton
          label={membersText(members, artistList.length, group?.title || groupId) ?? t('ARTIST')}
          activated={hasMembers}
          RightIcon={
            chevrons[isBottomSheetVisible ? 'open' : 'closed'][hasMembers ? 'activated' : 'default']
          }
          onPress={openBottomSheet}
          style={styles.chip}
        />
        {filterList.map((one) => (
          <ChipButton
            key={one.content}
            label={one.content}
            activated={isOn(one)}
            onPress={() => pressGroup(one)}
            style={styles.chip}
          />
        ))}
      </ScrollView>
      <MemberSelectBottomSheet
        isVisible={isBottomSheetVisible}
        mode="multi"
        items={artistList}
        initialSelected={members}
        close={closeBottomSheet}
        onApply={(chosen) => onPressApplyFilter(chosen as ArtistMembers[])}
      />
    </View>
  );
}

/**
 * Half of the reset chip's width of 32, which rounds its sides fully.
 */
const ROUND = 16;

/**
 * The reset chip's right margin of -12 takes back part of the scroll content's padding of 20. That
 * leaves 8, the same as the gap between the chips.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reset: {
    width: 32,
    justifyContent: 'center',
    marginLeft: 20,
    marginRight: -12,
    borderRadius: ROUND,
  },
  chips: { gap: 8, paddingHorizontal: 20 },
  chip: { borderRadius: ROUND },
});
