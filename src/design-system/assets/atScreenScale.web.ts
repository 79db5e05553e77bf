/**
 * A browser build names only the smallest file of each picture, which looks blurred on a phone.
 * This points the handles of a table to the file that fits the screen.
 */
export function atScreenScale<Table extends object>(table: Table): Table {
  const scale = Math.min(Math.ceil(window.devicePixelRatio), 3);
  if (scale <= 1) return table;
  const sharp = (entry: { uri?: string }) =>
    entry.uri?.endsWith('.png')
      ? { ...entry, uri: entry.uri.replace(/\.png$/, `@${scale}x.png`) }
      : entry;
  return Object.fromEntries(
    Object.entries(table).map(([name, entry]) => [name, sharp(entry)]),
  ) as Table;
}
