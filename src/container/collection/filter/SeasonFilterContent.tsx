/*
 * Turns presses on a season's name or number into toggles of the one chosen season. A toggle of
 * the chosen season clears it and a toggle of another replaces it, so the handlers only decide
 * which season to toggle.
 */
import { SeasonColumns } from '@/design-system/components/seasons';
import { BackIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { splitAlphaNumeric } from '@/domain/seasons';
import type { FilterContentProps } from './filterContentProps';

/** One season is chosen at most. */
export function SeasonFilterContent({
  item,
  selected,
  handleSelectCollectFilter,
}: FilterContentProps) {
  const chosen = selected[0]?.value;
  const toggle = (title: string) => handleSelectCollectFilter('season', { value: title, title });

  return (
    <SeasonColumns
      seasons={item.values.map(({ title }) => title)}
      selected={chosen}
      onPressName={(season) => {
        // Only the first parts of the names are compared. If Dawn02 is chosen and the press
        // reports Dawn01, Dawn02 itself is toggled and so cleared.
        const isChosen =
          chosen !== undefined && splitAlphaNumeric(chosen)[0] === splitAlphaNumeric(season)[0];
        toggle(isChosen ? chosen : season);
      }}
      onPressNumber={(season) => {
        // Toggling the chosen season would clear it, so pressing its number again does nothing.
        if (season !== chosen) toggle(season);
      }}
      empty={<BackIcon color={tavioColors.Mono600} />}
      style={{ flex: 1 }}
    />
  );
}
