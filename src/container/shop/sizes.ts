const MAX_WIDTH = 430;
const PAGE_MARGIN = 16;
const GAP = 16;

/** The two columns of the shop, for a window of this width. */
export function getShopGridItemSize(windowWidth: number) {
  const containerWidth = Math.min(windowWidth - 2 * PAGE_MARGIN, MAX_WIDTH);
  return {
    containerWidth,
    itemWidth: (containerWidth - GAP) / 2,
    marginBetweenItem: GAP,
    containerMargin: PAGE_MARGIN,
  };
}

/** The picture at the top of a product's page. */
export function getShopDetailItemSize(windowWidth: number) {
  const mainBackgroundWidth = Math.min(windowWidth, MAX_WIDTH);
  return { mainBackgroundWidth, mainBackgroundHeight: (mainBackgroundWidth * 9) / 16 };
}
