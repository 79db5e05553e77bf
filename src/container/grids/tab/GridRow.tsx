/*
 * Draws an edition as a banner across the list, with its picture, its count of completed grids and
 * a badge while it is new. The props declared here also serve `GridCard`, its counterpart for the
 * other layout.
 */
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { BannerButton } from '@/design-system/components/buttons';
import { URIImageLoader } from '@/design-system/components/images';
import { NewBadgeLabel } from '@/design-system/components/texts';
import { tavioColors } from '@/design-system/tokens';
import type { Edition } from '@/domain/grids';
import { getPastTimeGapFromNow_Days } from '@/utils/time';

/**
 * The limit is inclusive: a gap of 7 days still earns the badge, one of 8 does not.
 */
const NEW_FOR_DAYS = 7;

export interface GridItemProps {
  edition: Edition;
  onPress: () => void;
}

export function GridRow({ edition, onPress }: GridItemProps) {
  const { t } = useTranslation();
  const { completedGrids } = edition.status;
  // Plural starts at 2; both 0 and 1 take the singular key.
  const count = t(completedGrids > 1 ? 'EDITION_COMPLETE_PLURAL' : 'EDITION_COMPLETE', {
    strNumber: completedGrids,
  });
  return (
    <BannerButton
      title={edition.title}
      description={edition.subtitle}
      ImageComponent={<URIImageLoader uri={edition.image} width={40} height={40} />}
      BadgeComponent={
        getPastTimeGapFromNow_Days(edition.createdAt) <= NEW_FOR_DAYS && <NewBadgeLabel />
      }
      DescriptionComponent={
        <>
          <Text style={{ color: tavioColors.Mono400 }}> · </Text>
          <Text style={{ color: tavioColors.Violet300 }}>{count}</Text>
        </>
      }
      onPress={onPress}
    />
  );
}
