/*
 * Shows the current season on a button and lets another be picked in a bottom sheet. A pick is
 * held as a draft, and the caller hears of it through the apply button alone. The season itself
 * belongs to the caller and comes back as `current`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { SeasonColumns } from '@/design-system/components/seasons';
import { ChevronDownIcon } from '@/design-system/icons';
import { BottomSheet } from '@/design-system/overlays/sheet';

interface GridSeasonSelectorProps {
  current: string;
  seasons: string[];
  onSelected: (season: string) => void;
}

/** Names the season whose grids are shown, and opens the choice of another one. */
export function GridSeasonSelector({ current, seasons, onSelected }: GridSeasonSelectorProps) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  // The draft marked in the sheet. Its initial value counts for the first render only and does not
  // follow a later `current`.
  const [pending, setPending] = useState(current);

  return (
    <>
      <TextButton
        text={current}
        color="Assistive"
        size="SB16"
        RightIcon={ChevronDownIcon}
        containerStyle={styles.button}
        onPress={() => {
          // Starts each opening from the season in force, dropping a draft left by a sheet that
          // was closed without applying.
          setPending(current);
          setIsVisible(true);
        }}
      />
      <BottomSheet
        isVisible={isVisible}
        title={t('SEASON')}
        isScrollView={false}
        ctaText={t('APPLY')}
        onCTAClick={() => {
          // Applying without a new pick reports the current season again.
          setIsVisible(false);
          onSelected(pending);
        }}
        close={() => setIsVisible(false)}
      >
        <SeasonColumns
          seasons={seasons}
          selected={pending}
          onPressName={setPending}
          onPressNumber={setPending}
          style={styles.columns}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginHorizontal: 10 },
  columns: { gap: 24 },
});
