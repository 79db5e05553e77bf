/*
 * Shows a chip with the chosen member's name and opens a sheet to choose another. The choice
 * itself belongs to the parent: it comes in as chosen and goes out through onChoose, where an
 * empty list means the whole group. The sheet's members load in a Section of their own, so the
 * chip stays usable while they are on their way or have failed.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useGetArtistDetails } from '@/data/artist/useGetArtistDetails';
import { ChipButton } from '@/design-system/components/buttons';
import { ErrorOccurredContent, Section } from '@/design-system/components/failure';
import { MemberSelectBottomSheet, type MemberItem } from '@/design-system/components/memberPicker';
import { ChevronDownIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { BottomSheet, useBottomSheet } from '@/design-system/overlays/sheet';
import { tavioColors } from '@/design-system/tokens';
import type { LogRanking } from './useRankingViewModel';

interface MemberFilterProps {
  /** The one member whose ranking shows, or nobody for that of the whole group. */
  chosen: readonly MemberItem[];
  onChoose: (members: readonly MemberItem[]) => void;
  log: LogRanking;
}

const FROM = { from: 'ranking' };

/**
 * Both chevrons are defined outside the component, so that each render passes the same component
 * type and the icon is not mounted anew.
 */
const ChevronOfAll = () => <ChevronDownIcon width={16} color={tavioColors.Mono400} />;
const ChevronOfMember = () => <ChevronDownIcon width={16} color={tavioColors.Mono750} />;

export function MemberFilter({ chosen, onChoose, log }: MemberFilterProps) {
  const { t } = useTranslation();
  // Remembers between apply and close that a choice was made. A ref is enough, since nothing drawn
  // depends on it.
  const isApplied = useRef(false);
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onView: () => log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING_FILTER),
    onClose: () => log(ANALYTICS_EVENT_KEY.CLICK_SINGLE_MEMBER_FILTER_CLOSE, FROM),
  });
  // An empty list leaves member undefined, which gives the label 'All' and a chip that is not
  // activated.
  const [member] = chosen;

  // The entry for everybody has the id 'All' and is filtered out: choosing it sends [], choosing
  // member 5 sends that one item.
  const apply = (members: readonly MemberItem[]) => {
    isApplied.current = true;
    onChoose(members.filter(({ id }) => id !== 'All'));
  };
  // The applied event is logged only if apply ran before this. The flag is then cleared, or the
  // next closing without a choice would log it again.
  const close = () => {
    closeBottomSheet();
    if (isApplied.current) log(ANALYTICS_EVENT_KEY.CLICK_SINGLE_MEMBER_FILTER_CTA, FROM);
    isApplied.current = false;
  };

  return (
    <>
      <ChipButton
        label={member?.name ?? 'All'}
        activated={member !== undefined}
        RightIcon={member ? ChevronOfMember : ChevronOfAll}
        onPress={openBottomSheet}
        style={styles.chip}
      />
      <Section
        waiting={isBottomSheetVisible && <TavioLoading />}
        failed={(retry) => (
          <BottomSheet isVisible={isBottomSheetVisible} title={t('ARTIST')} close={close}>
            <ErrorOccurredContent onRefresh={retry} />
          </BottomSheet>
        )}
      >
        <MemberSheet
          isVisible={isBottomSheetVisible}
          initialSelected={chosen}
          onApply={apply}
          close={close}
        />
      </Section>
    </>
  );
}

type MemberSheetProps = Pick<
  Parameters<typeof MemberSelectBottomSheet>[0],
  'isVisible' | 'initialSelected' | 'onApply' | 'close'
>;

/** Reads the members before anybody asks for them. */
function MemberSheet(props: MemberSheetProps) {
  // Suspends until the members are there, which is why this is a component of its own inside the
  // Section.
  const { artistList } = useGetArtistDetails();
  return <MemberSelectBottomSheet mode="single" items={artistList} {...props} />;
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', marginTop: 16, marginBottom: 8, marginLeft: 16 },
});
