import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { useArtistStore } from '@/stores/ArtistStore';
import { BottomSheet } from '../../overlays/sheet';
import { isSameItem, type MemberItem } from './memberItem';
import { SelectableListView } from './SelectableListView';
import { SelectedItemsFooter } from './SelectedItemsFooter';

interface MemberSelectBottomSheetProps {
  isVisible: boolean;
  /** "single" always has one choice, of which "All" stands for no member. */
  mode: 'single' | 'multi';
  items?: readonly MemberItem[];
  /** The caller's choice. An open sheet begins anew with each list that it is given. */
  initialSelected: readonly MemberItem[];
  close: () => void;
  /** Called before `close` when the choice is to hold. */
  onApply: (selected: MemberItem[]) => void;
}

const SHARE_OF_WINDOW = 0.75;

/** The choice of an open sheet, which begins as the caller's. */
function useWorkingSelection(isVisible: boolean, initialSelected: readonly MemberItem[]) {
  const [selected, setSelected] = useState<readonly MemberItem[]>([]);
  const [given, setGiven] = useState<readonly MemberItem[]>();
  const wanted = isVisible ? initialSelected : undefined;
  if (given !== wanted) {
    setGiven(wanted);
    if (wanted) setSelected(wanted);
  }
  return [selected, setSelected] as const;
}

/** The sheet in which members of the current artist are chosen. */
export function MemberSelectBottomSheet({
  isVisible,
  mode,
  items = [],
  initialSelected,
  close,
  onApply,
}: MemberSelectBottomSheetProps) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const artist = useArtistStore((state) => state.currentArtistInfo);
  const [chosen, setChosen] = useWorkingSelection(isVisible, initialSelected);

  const isSingle = mode === 'single';
  const all: MemberItem = { id: 'All', name: 'All', profileImageUrl: artist?.logoImgUrl ?? '' };
  const selected = isSingle && chosen.length === 0 ? [all] : chosen;

  const press = (item: MemberItem) => {
    const others = chosen.filter((one) => !isSameItem(one, item));
    if (isSingle) setChosen([item]);
    else setChosen(others.length < chosen.length ? others : [...chosen, item]);
  };

  return (
    <BottomSheet
      isVisible={isVisible}
      close={close}
      title={t('ARTIST')}
      bottomSheetHeight={window.height * SHARE_OF_WINDOW}
      ctaText={t('APPLY')}
      onCTAClick={() => {
        onApply([...selected]);
        close();
      }}
      {...(!isSingle && {
        FixedContent: (
          <SelectedItemsFooter
            items={chosen}
            onRemove={(id) => setChosen(chosen.filter((one) => !isSameItem(one, { id })))}
          />
        ),
        secondaryButtonText: t('BTN_SEC'),
        secondaryButtonDisabled: chosen.length === 0,
        secondaryButtonClick: () => setChosen([]),
        secondaryButtonStyle: { flexGrow: 0, flexShrink: 0, flexBasis: '35%' },
      })}
    >
      <SelectableListView
        mode={mode}
        items={isSingle ? [all, ...items] : items}
        selected={selected}
        onItemPressed={press}
      />
    </BottomSheet>
  );
}
