/*
 * Lets the user look through cards in a layer over the page and confirm one with the footer's
 * button. The parent owns the list and the choice: a press reports a token id, selectedTokenId
 * comes back changed, and an effect scrolls the strip to that card. Swiping moves the strip but
 * leaves the choice as it is. Snapping, scrolling and padding all rest on one card width, so they
 * have to change together.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { calculateVosselMaxSize, MaskedVossel, useWithArtist } from '@/design-system/cards';
import { SolidButton } from '@/design-system/components/buttons';
import { SnappableFlatList } from '@/design-system/components/lists';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { PureLoading } from '@/design-system/overlays/loading';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { size } from '@/design-system/theme';
import type { Vossel } from '@/domain/cards';

interface SelectionModalProps {
  vosselList: Vossel[];
  selectedTokenId: number;
  onClose: () => void;
  onPressVossel: (tokenId: number) => void;
  onFooterButtonPress: () => void;
}

/**
 * SIDES and ABOVE_AND_BELOW each cover both edges together: a strip 390 wide leaves a card at most
 * 294.
 */
const GAP = 24;
const SIDES = 96;
const ABOVE_AND_BELOW = 114;
/** The list has to know its cards before it can move to one of them. */
const SCROLL_AFTER_MS = 100;

/** Cards side by side over the page, of which one is chosen. */
export function SelectionModal(props: SelectionModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OverlayPortal>
      <BackDropWrapper onClose={props.onClose}>
        <View style={[styles.page, { marginTop: top, marginBottom: bottom }]}>
          <CardStrip {...props} />
        </View>
      </BackDropWrapper>
    </OverlayPortal>
  );
}

function CardStrip({
  vosselList,
  selectedTokenId,
  onPressVossel,
  onFooterButtonPress,
}: SelectionModalProps) {
  const { t } = useTranslation();
  const withArtist = useWithArtist();
  const strip = useRef<FlatList<Vossel>>(null);
  // Stays 0 until the list is laid out. The Math.max below keeps the height left for a card from
  // going negative in that first render.
  const [height, setHeight] = useState(0);
  // Capped like the page's own maxWidth. On a wider window the padding would otherwise be reckoned
  // from space that the strip does not have.
  const width = Math.min(useWindowDimensions().width, size.TAVIO_MAX_WIDTH);
  const card = calculateVosselMaxSize(width - SIDES, Math.max(0, height - ABOVE_AND_BELOW));
  // The distance from the start of one card to the start of the next. Cards 200 wide give 224, so
  // the card at position 2 begins at offset 448.
  const step = card.vosselWidth + GAP;

  const position = vosselList.findIndex(({ tokenId }) => tokenId === selectedTokenId);
  // Runs for a new choice, a new card size and a longer list, each of which can leave the strip in
  // the wrong place. The clean-up cancels a scroll that still waits, so changes within 100 ms of
  // each other end in one movement. A position of -1 means that the chosen card is not in the
  // list, and the strip stays where it is.
  useEffect(() => {
    if (position < 0) return;
    const scroll = () => strip.current?.scrollToOffset({ offset: position * step, animated: true });
    const timer = setTimeout(scroll, SCROLL_AFTER_MS);
    return () => clearTimeout(timer);
  }, [position, step, vosselList]);

  // An empty list is taken as still loading, not as having no cards to offer.
  if (vosselList.length === 0) return <PureLoading containerStyle={styles.loading} />;
  // extraData makes the list redraw its cards when only the choice changes, as data is then the
  // same array. getItemLayout has to count the separators in its offsets, hence the step there and
  // the bare card width as length. Half of the spare width on each side centres a card at its snap
  // point: 390 with cards of 200 gives 95.
  return (
    <>
      <SnappableFlatList
        ref={strip}
        horizontal
        snapPageWidth={step}
        decelerationRate={0.88}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        removeClippedSubviews
        data={vosselList}
        extraData={selectedTokenId}
        keyExtractor={({ tokenId }) => String(tokenId)}
        getItemLayout={(_, index) => ({ index, length: card.vosselWidth, offset: index * step })}
        ItemSeparatorComponent={Gap}
        renderItem={({ item }) => (
          <MaskedVossel
            vossel={withArtist(item)}
            isBandActive
            mask={item.tokenId === selectedTokenId}
            onPress={() => onPressVossel(item.tokenId)}
            containerStyle={{ width: card.vosselWidth, height: card.vosselHeight }}
          />
        )}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        contentContainerStyle={[
          styles.cards,
          { paddingHorizontal: (width - card.vosselWidth) / 2 },
        ]}
      />
      <View style={styles.footer}>
        <SolidButton
          text={t(vosselList.length === 1 ? 'GRID_CARD_CTA' : 'GRID_CARD_SWIPE_CTA')}
          onPress={() => onFooterButtonPress()}
        />
      </View>
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: size.TAVIO_MAX_WIDTH, alignSelf: 'center' },
  loading: { backgroundColor: 'transparent' },
  cards: { alignItems: 'center' },
  gap: { width: GAP },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
