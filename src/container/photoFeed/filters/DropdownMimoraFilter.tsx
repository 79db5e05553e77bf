/*
 * Lets a fan pick the sort order of the posts from a dropdown and logs both the opening press and
 * the choice. The current filter comes from the caller and goes back through setFilter, so no
 * state is kept here. One table ties each filter to its label and its name in events.
 */
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { DropDownTextButton } from '@/design-system/overlays/dropdown';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { FilterType } from '@/domain/photoFeed';

/**
 * The order here is the order in the dropdown. A new filter needs an entry, or the button shows an
 * empty label while it is selected.
 */
const options = [
  { filter: FilterType.NEW, text: 'MIMORA_SORT_OPTION_NEWEST', logKey: 'newest' },
  { filter: FilterType.OLD, text: 'MIMORA_SORT_OPTION_OLDEST', logKey: 'oldest' },
  { filter: FilterType.LIKE, text: 'MIMORA_SORT_OPTION_LIKES', logKey: 'most_likes' },
];

interface DropdownMimoraFilterProps {
  filter: FilterType;
  setFilter: (filter: FilterType) => void;
}

/** In which order the posts come. */
export function DropdownMimoraFilter({ filter, setFilter }: DropdownMimoraFilterProps) {
  const { t } = useTranslation();
  const items = options.map((option) => ({ key: option.filter, value: t(option.text) }));
  return (
    <DropDownTextButton
      items={items}
      selectedItem={items.find(({ key }) => key === filter) ?? { key: filter, value: '' }}
      align="right"
      iconSize={16}
      iconColor={tavioColors.Mono300}
      buttonTextStyle={{ ...tavioTypography.BodyM14, color: tavioColors.Mono300 }}
      buttonHitSlop={{ left: 10, right: 10, top: 10, bottom: 10 }}
      onTextButtonClick={() => logEvent(ANALYTICS_EVENT_KEY.CLICK_SORT, { from: 'mimora' })}
      onDropDownItemClick={({ key }) => {
        // The lookup can't fail for a key from items, since those are built from the same options.
        const chosen = options.find((option) => option.filter === key)!;
        setFilter(chosen.filter);
        const properties = { from: 'mimora', type: chosen.logKey };
        logEvent(ANALYTICS_EVENT_KEY.APPLY_SORT, properties);
      }}
    />
  );
}
