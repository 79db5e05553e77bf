/** Cuts a list into rows of one length; the filler fills up the last one. */
export function chunkWithPad<Item, Filler>(
  list: readonly Item[],
  rowSize: number,
  filler: Filler,
): (Item | Filler)[][] {
  const rows: (Item | Filler)[][] = [];
  for (let start = 0; start < list.length; start += rowSize) {
    const row = list.slice(start, start + rowSize);
    rows.push([...row, ...Array<Filler>(rowSize - row.length).fill(filler)]);
  }
  return rows;
}
