/** At most so many pictures of a post have a tile; the last one tells how many follow. */
const MAX_TILES = 4;

/** The columns of a post's pictures, each with the index of the pictures that stand in it. */
export function generateFeedImageGrid(images: readonly unknown[]): number[][] {
  const columns = [
    [],
    [[0]],
    [[0], [1]],
    [[0], [1, 2]],
    [
      [0, 2],
      [1, 3],
    ],
  ];
  return columns[Math.min(images.length, MAX_TILES)] ?? [];
}

export const countHiddenImages = (images: readonly unknown[]) =>
  Math.max(0, images.length - MAX_TILES);
