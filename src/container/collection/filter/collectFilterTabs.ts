import type { VosselFilterItem } from '@/domain/cards';
import type { CollectFilterKey } from './selectedCollectFilter';

export type CollectFilterVariant = 'default' | 'unitGrid';

/** One tab of the filter sheet, and its chip above the grid. */
export interface CollectFilterTab extends Pick<VosselFilterItem, 'title' | 'values'> {
  key: CollectFilterKey;
}

interface TabOptions {
  variant: CollectFilterVariant;
  /** The title of the tab with the switches, where there is one. */
  etcTitle?: string;
}

/** The tabs in the app's order. The server sends an artist's members and the word for them apart. */
export function toCollectFilterTabs(
  items: readonly VosselFilterItem[],
  { variant, etcTitle }: TabOptions,
): CollectFilterTab[] {
  const find = (key: string) => items.find((item) => item.key === key);
  const artist: CollectFilterTab = {
    key: 'artist',
    title: find('artist')?.title ?? '',
    values: find('member')?.values ?? [],
  };
  if (variant === 'unitGrid') return [artist];

  const listed = (['season', 'class', 'on_offline'] as const).flatMap((key) => {
    const item = find(key);
    return item ? { key, title: item.title, values: item.values } : [];
  });
  const switches = ['transferable', 'gridable'].flatMap((key) => {
    const item = find(key);
    return item ? { value: key, title: item.title } : [];
  });
  const etc = etcTitle ? [{ key: 'etc' as const, title: etcTitle, values: switches }] : [];
  return [artist, ...listed, ...etc];
}
