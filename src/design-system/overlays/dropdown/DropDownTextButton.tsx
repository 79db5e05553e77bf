import { useState, type ComponentProps } from 'react';
import {
  StyleSheet,
  Text,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ChevronDownIcon, ChevronUpIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { DropDownButtonWrapper } from './DropDownButtonWrapper';
import type { DropDownAlign, DropDownItem } from './dropDownItem';

interface DropDownTextButtonProps {
  items: readonly DropDownItem[];
  selectedItem: DropDownItem;
  onDropDownItemClick: (item: DropDownItem) => void;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  buttonHitSlop?: ComponentProps<typeof DropDownButtonWrapper>['buttonHitSlop'];
  iconSize?: number;
  iconColor?: ColorValue;
  align?: DropDownAlign;
  /** Called on every press of the button, also the one that closes the list. */
  onTextButtonClick?: () => void;
}

/** Shows the selected entry and opens the list of all. */
export function DropDownTextButton({
  items,
  selectedItem,
  onDropDownItemClick,
  containerStyle,
  buttonTextStyle,
  buttonHitSlop = { left: 4, right: 9 },
  iconSize = 20,
  iconColor = tavioColors.Mono500,
  align = 'left',
  onTextButtonClick,
}: DropDownTextButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const Indicator = isOpen ? ChevronUpIcon : ChevronDownIcon;

  return (
    <DropDownButtonWrapper
      items={items}
      selectedItem={selectedItem}
      isDropdownOpen={isOpen}
      setIsDropdownOpen={setIsOpen}
      align={align}
      onDropDownItemClick={onDropDownItemClick}
      buttonHitSlop={buttonHitSlop}
      containerStyle={containerStyle}
      dropDownWindowStyle={styles.window}
      onClick={onTextButtonClick}
    >
      <Text style={[styles.text, buttonTextStyle]}>{selectedItem.value}</Text>
      <Indicator width={iconSize} height={iconSize} color={iconColor} />
    </DropDownButtonWrapper>
  );
}

const styles = StyleSheet.create({
  window: { width: 140, maxHeight: 225 },
  text: { ...tavioTypography.SubtitleSB16, flexShrink: 1, color: tavioColors.Mono400 },
});
