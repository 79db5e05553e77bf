/*
 * Lets the fan pick the second card of a pair, and moves on according to how many copies the
 * collection has. Several copies lead to a screen that chooses among them, a single one straight
 * to the preview.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LenticularFromType } from '@/container/cardDetail';
import { VosselSummariesSelectMode } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { copyAsVossel } from './asVossel';
import { SingleSelectPage } from './SingleSelectPage';

/** The card that a card's detail turns into when the phone is tilted. */
export default function DetailLenticularCollectionSelectScreen({
  navigation,
  route,
}: MainScreenProps<'DetailLenticularCollectionSelectScreen'>) {
  const { t } = useTranslation();
  // Undefined at first. The setter travels to the copies screen as a route param, and the id it
  // stores goes along on the next visit.
  const [previousSelectedVosselId, onUpdateSelectedVosselId] = useState<number>();
  return (
    <SingleSelectPage
      title={t('LENTICULAR_SELECT_HEADER')}
      from="lenticular"
      isNext
      isLastMarked
      mode={VosselSummariesSelectMode.LENTICULAR}
      baseVossel={route.params.baseVossel}
      onPressVossel={(collection) => {
        const { collectionId, vosselCount, vossels } = collection;
        if (vosselCount > 1) {
          navigation.navigate('DetailLenticularVosselsInCollectionSelectScreen', {
            collectionId,
            previousSelectedVosselId,
            onUpdateSelectedVosselId,
          });
        } else {
          // Relies on the collection listing its one copy in vossels, since the first entry is
          // taken unchecked.
          navigation.navigate('LenticularPreview', {
            vosselToOverlay: copyAsVossel(collection, vossels[0]!),
            from: LenticularFromType.VOSSEL_DETAIL,
          });
        }
      }}
    />
  );
}
