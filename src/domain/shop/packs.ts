/** Every card pack that the app can sell, by the store's product id. Whatever else it sells is a membership. */
export const PACK_IDS: readonly string[] = [
  'com.welmora.vossel.oriv01',
  'com.welmora.vossel.oriv01.bundle3',
  'com.welmora.vossel.oriv01.bundle5',
  'com.welmora.vossel.oriv01.bundle10',
  'com.welmora.vossel.bundle1.2025',
  'com.welmora.vossel.bundle4.2025',
  'com.welmora.vossel.bundle8.2025',
  'com.welmora.vossel.bundle12.2025',
  'com.welmora.motion.vossel.bundle1.2025',
  'com.welmora.motion.vossel.bundle4.2025',
  'com.welmora.motion.vossel.bundle8.2025',
  'com.welmora.motion.vossel.bundle12.2025',
  'com.welmora.8800.vossel.bundle1.2025',
  'com.welmora.34000.vossel.bundle4.2025',
  'com.welmora.64000.vossel.bundle8.2025',
  'com.welmora.91000.vossel.bundle12.2025',
];

export const isPack = (productId: string): boolean => PACK_IDS.includes(productId);

/** Packs of one kind cost the same for each card, but for the discount on larger ones. */
export function packKindOf(productId: string): 'motion' | 'priced' | 'plain' {
  if (productId.includes('motion.vossel')) return 'motion';
  // These have their price in the id.
  return /\.\d+\.vossel\./.test(productId) ? 'priced' : 'plain';
}

/** "bundle1", but not "bundle12"; the oldest packs say nothing when they hold one card. */
export const isSinglePack = (productId: string): boolean => !/bundle(?!1\.)/.test(productId);
