/*
 * Gives a card's front a box of the asked width, whose height follows from the shared ratio.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { widthRatioForVossel } from '../tokens';
import { TavioVosselFront } from './TavioVosselFront';

export interface VosselListItemProps {
  /** The card's width. */
  size: number;
  vossel: Vossel;
}

/**
 * Memoised, so a row that renders again after measuring itself skips cards whose props are
 * unchanged.
 */
export const VosselListItem = memo(function VosselListItem({ size, vossel }: VosselListItemProps) {
  return (
    <View style={{ width: size, aspectRatio: widthRatioForVossel }}>
      <TavioVosselFront vossel={vossel} />
    </View>
  );
});
