import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useButtonLayout } from '../../hooks/useButtonLayout';
import { useFocusBackHandler } from '../../hooks/useFocusBackHandler';
import { DropDownPortal, type DropDownPortalProps } from './DropDownPortal';
import type { DropDownAlign, DropDownItem } from './dropDownItem';

interface DropDownButtonWrapperProps extends Pick<
  DropDownPortalProps,
  'items' | 'selectedItem' | 'setIsDropdownOpen' | 'dropDownWindowStyle' | 'dropDownItemStyle'
> {
  /** The button's content. */
  children: ReactNode;
  isDropdownOpen: boolean;
  align?: DropDownAlign;
  onDropDownItemClick: (item: DropDownItem) => void;
  matchDropDownButtonWidth?: boolean;
  buttonHitSlop?: { top?: number; bottom?: number; left?: number; right?: number };
  containerStyle?: StyleProp<ViewStyle>;
  onClick?: () => void;
}

/** Makes its children a button that opens a list under itself. */
export function DropDownButtonWrapper({
  items,
  selectedItem,
  children,
  isDropdownOpen,
  setIsDropdownOpen,
  align = 'left',
  onDropDownItemClick,
  matchDropDownButtonWidth = false,
  buttonHitSlop,
  containerStyle,
  dropDownWindowStyle,
  dropDownItemStyle,
  onClick,
}: DropDownButtonWrapperProps) {
  const [button, buttonLayout, measure] = useButtonLayout();

  useFocusBackHandler(() => {
    if (isDropdownOpen) setIsDropdownOpen(false);
    return isDropdownOpen;
  }, [isDropdownOpen]);

  const toggle = () => {
    onClick?.();
    measure(() => setIsDropdownOpen(!isDropdownOpen));
  };

  return (
    <View style={containerStyle}>
      <Pressable
        ref={button}
        role="button"
        aria-expanded={isDropdownOpen}
        hitSlop={buttonHitSlop}
        onPress={toggle}
        style={styles.button}
      >
        {children}
      </Pressable>
      {isDropdownOpen && (
        <DropDownPortal
          setIsDropdownOpen={setIsDropdownOpen}
          items={items}
          selectedItem={selectedItem}
          buttonLayout={buttonLayout}
          align={align}
          onPress={onDropDownItemClick}
          dropDownWindowStyle={[
            dropDownWindowStyle,
            matchDropDownButtonWidth && { width: buttonLayout.width },
          ]}
          dropDownItemStyle={dropDownItemStyle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
