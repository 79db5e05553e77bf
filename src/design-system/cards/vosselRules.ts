import { Dimensions } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import type { Vossel } from '@/domain/cards';
import { size } from '../theme';
import { heightRatioForVossel, widthRatioForVossel } from '../tokens';

const GAP = size.vosselList.HORIZONTAL_GAP_BETWEEN_VOSSELS;
const SIDES = 2 * size.vosselList.PADDING_HORIZONTAL;

/** How many cards stand side by side in a grid. */
export const getNumColumnsForVossel = ({ width }: { width: number }) =>
  width > size.TAVIO_MAX_WIDTH ? 5 : 3;

/** The width of a card in a grid of so many columns. A component passes the width that it watches. */
export const getDefaultVosselWidth = (
  numColumns: number,
  windowWidth = Dimensions.get('window').width,
) => (windowWidth - (numColumns - 1) * GAP - SIDES) / numColumns;

/** The width of a card in a grid of three columns, which grows no wider than the widest screen. */
export const getDefaultVosselWidthWithMaxWidth = (width: number) =>
  getDefaultVosselWidth(3, Math.min(width, size.TAVIO_MAX_WIDTH));

/** The largest card that fits into a box. */
export function calculateVosselMaxSize(width: number, height: number) {
  const vosselWidth = Math.min(width, height * widthRatioForVossel);
  return { vosselWidth, vosselHeight: vosselWidth * heightRatioForVossel };
}

/** How round the corners of a card's picture are. */
export const getVosselCorner = (vosselWidth: number) => vosselWidth * 0.04;

export const isPremiumClass = (className: string) =>
  className === 'Premier' || className === 'Special';

const GRIDABLE_CLASS = { [TavioArtistCategory.A]: 'First', [TavioArtistCategory.B]: 'Basic' };

/** Whether a card can fill a place of a grid. */
export const isGridableClassVossel = (vossel?: Pick<Vossel, 'class' | 'artist'> | null) =>
  Boolean(vossel?.artist && GRIDABLE_CLASS[vossel.artist.category] === vossel.class);

/** A serial number as it is printed on a card. */
export const getFormattedVosselNumber = (vosselNo: number) => String(vosselNo).padStart(6, '0');
