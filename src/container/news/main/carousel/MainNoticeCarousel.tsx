/*
 * Narrows a section's contents to its notice items and pages through them as picture cards.
 */
import { View } from 'react-native';
import { isNoticeItem, type NewsSection } from '@/domain/newsSections';
import { MAIN_NOTICE_ITEM_ASPECT_RATIO } from '../imageRatios';
import { LoopingPages } from './LoopingPages';
import { MainNoticeItemComponent } from './MainNoticeItemComponent';
import { useCarouselWidth } from './useCarouselWidth';

const MARGIN = 16;

/** Large pictures that lead somewhere. */
export function MainNoticeCarousel({ section }: { section: NewsSection }) {
  const width = useCarouselWidth();
  // The card in each page has side margins of 16, so only the rest counts for the ratio: a width
  // of 390 leaves 358.
  const height = (width - 2 * MARGIN) / MAIN_NOTICE_ITEM_ASPECT_RATIO;
  const items = section.contents.filter(isNoticeItem);
  // Without notices an empty box keeps the same height.
  if (items.length === 0) return <View style={{ height }} />;
  return (
    <LoopingPages
      data={items}
      keyOf={({ id }) => String(id)}
      renderPage={(item, index) => (
        <MainNoticeItemComponent item={item} index={index} sectionLength={items.length} />
      )}
      width={width}
      height={height}
    />
  );
}
