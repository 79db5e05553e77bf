import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Picture } from '../../components/images';
import type { ButtonLayout } from '../../hooks/useButtonLayout';
import { useIsInFront } from '../../hooks/useIsInFront';
import { tavioColors, tavioShadows, tavioTypography } from '../../tokens';
import { OverlayPortal } from '../OverlayPortal';
import type { DropDownAlign, DropDownItem } from './dropDownItem';

export interface DropDownPortalProps {
  setIsDropdownOpen: (isOpen: boolean) => void;
  items: readonly DropDownItem[];
  selectedItem?: DropDownItem;
  buttonLayout: ButtonLayout;
  align: DropDownAlign;
  onPress: (item: DropDownItem) => void;
  dropDownWindowStyle?: StyleProp<ViewStyle>;
  dropDownItemStyle?: StyleProp<ViewStyle>;
}

const DEFAULT_WIDTH = 140;
const BUTTON_GAP = 8;

/** The list window under its button. It waits out of sight while another page is in front. */
export function DropDownPortal({
  setIsDropdownOpen,
  items,
  selectedItem,
  buttonLayout,
  align,
  onPress,
  dropDownWindowStyle,
  dropDownItemStyle,
}: DropDownPortalProps) {
  const isInFront = useIsInFront();
  if (!isInFront) return null;

  const { width } = StyleSheet.flatten([{ width: DEFAULT_WIDTH }, dropDownWindowStyle]);
  const { x, y, height, width: buttonWidth } = buttonLayout;
  const shift = align === 'left' ? 0 : buttonWidth - (typeof width === 'number' ? width : 0);

  return (
    <OverlayPortal>
      <View style={StyleSheet.absoluteFill}>
        <Pressable
          aria-hidden
          style={StyleSheet.absoluteFill}
          onPress={() => setIsDropdownOpen(false)}
        />
        <View
          style={[
            styles.window,
            { width: DEFAULT_WIDTH },
            dropDownWindowStyle,
            { top: y + height + BUTTON_GAP, left: x + shift },
          ]}
        >
          <ScrollView style={styles.scroll} showsVerticalScrollIndicator={false}>
            {/* Taps between the entries end here and leave the list open. */}
            <View role="radiogroup" style={styles.entries} onStartShouldSetResponder={() => true}>
              {items.map((item) => {
                const isSelected = item.key === selectedItem?.key;
                return (
                  <Pressable
                    key={item.key}
                    role="radio"
                    aria-checked={isSelected}
                    onPress={() => {
                      setIsDropdownOpen(false);
                      onPress(item);
                    }}
                    style={({ pressed }) => [
                      styles.entry,
                      dropDownItemStyle,
                      { backgroundColor: pressed ? tavioColors.Mono750 : tavioColors.Mono800 },
                    ]}
                  >
                    {item.thumbnail && (
                      <Picture
                        source={item.thumbnail}
                        style={styles.thumbnail}
                        accessibilityLabel=""
                      />
                    )}
                    <Text
                      allowFontScaling={false}
                      style={[styles.value, isSelected && styles.selectedValue]}
                    >
                      {item.value}
                    </Text>
                  </Pressable>
                );
              })}
            </View>
          </ScrollView>
        </View>
      </View>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    zIndex: 1,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
    ...tavioShadows.Heavy,
  },
  scroll: { width: '100%', borderRadius: 12, overflow: 'hidden' },
  entries: { width: '100%', gap: 8, padding: 8 },
  entry: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 8,
  },
  thumbnail: { width: 32, height: 32, borderRadius: 16 },
  value: { ...tavioTypography.BodyM14, flexShrink: 1, color: tavioColors.Mono400 },
  selectedValue: { color: tavioColors.Mono0 },
});
