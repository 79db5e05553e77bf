import { memo } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { URIImageLoader } from '../../images';

export const OUTLINED_CARD_SLOT_WIDTH = 164;

interface OutlinedCardSlotProps {
  onPress: () => void;
  filled?: boolean;
  focused?: boolean;
  imgUrl?: string;
  /** The slot's number. */
  cardIdx: number | string;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** A place for a card, with its number below. */
export const OutlinedCardSlot = memo(function OutlinedCardSlot({
  onPress,
  filled = false,
  focused = false,
  imgUrl,
  cardIdx,
  outerContainerStyle,
}: OutlinedCardSlotProps) {
  const isLit = filled || focused;
  const invitesCard = focused && !filled;

  return (
    <Pressable
      role="button"
      aria-selected={focused}
      onPress={() => onPress()}
      style={[styles.slot, outerContainerStyle]}
    >
      {({ pressed }) => {
        const held = pressed && colors.violet600;
        const plus = pressed ? colors.violet900 : colors.violet700;
        return (
          <>
            <View
              style={[
                styles.frame,
                { borderColor: held || (focused ? colors.violet300 : colors.mono600) },
              ]}
            >
              <URIImageLoader uri={imgUrl} width={148} height={228} style={styles.picture} />
              {!filled && <View style={[styles.veil, focused && styles.focusedVeil]} />}
            </View>
            <View
              style={[
                styles.marker,
                { backgroundColor: held || (isLit ? colors.violet300 : colors.mono600) },
              ]}
            >
              <Text
                style={[
                  typography.subtitle_3,
                  { color: invitesCard ? plus : isLit ? colors.violet700 : colors.mono900 },
                ]}
              >
                {invitesCard ? '+' : cardIdx}
              </Text>
            </View>
          </>
        );
      }}
    </Pressable>
  );
});

const OUTLINE = 3;

const styles = StyleSheet.create({
  slot: {
    alignItems: 'center',
    justifyContent: 'space-between',
    width: OUTLINED_CARD_SLOT_WIDTH,
    height: 272,
  },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: OUTLINED_CARD_SLOT_WIDTH,
    height: 244,
    borderWidth: OUTLINE,
    borderRadius: 18,
  },
  picture: { borderRadius: 12 },
  /** As large as the frame, whose inner edge it is placed at. */
  veil: {
    position: 'absolute',
    inset: -OUTLINE,
    borderRadius: 18,
    backgroundColor: colors.mono600,
    opacity: 0.6,
  },
  focusedVeil: { backgroundColor: colors.violet300, opacity: 0.3 },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
  },
});
