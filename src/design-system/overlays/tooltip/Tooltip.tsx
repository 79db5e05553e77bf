import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ButtonLayout } from '../../hooks/useButtonLayout';
import { useIsInFront } from '../../hooks/useIsInFront';
import { size } from '../../theme';
import { OverlayPortal } from '../OverlayPortal';
import { TooltipContent, type TooltipContentProps } from './TooltipContent';

interface OnScreen {
  isScreen: true;
}

interface AtButton {
  isScreen?: false;
  placement: 'top' | 'bottom' | 'left' | 'right';
  alignment: 'start' | 'center' | 'end';
  /** Measured when the button was pressed. */
  buttonLayout: ButtonLayout;
}

type TooltipProps = {
  isVisible: boolean;
  /** The owner hides the tooltip here. */
  onClose: () => void;
  isCloseButtonVisible?: boolean;
} & Omit<TooltipContentProps, 'onClose' | 'style'> &
  (OnScreen | AtButton);

const SIDE_GAP = 40;
const BUTTON_GAP = 8;

/**
 * Explains something in the middle of the screen, or a button right below it. It waits out of sight while
 * another page is in front.
 */
export function Tooltip(props: TooltipProps) {
  const { isVisible, onClose, isCloseButtonVisible, title, description, maxWidth } = props;
  const window = useWindowDimensions();
  const isInFront = useIsInFront();

  if (!props.isScreen && (props.placement !== 'bottom' || props.alignment !== 'end')) {
    throw new Error('NOT Implemented tooltip placement or alignment');
  }
  if (!isVisible || !isInFront) return null;

  const place = props.isScreen
    ? { width: Math.min(window.width, size.TAVIO_MAX_WIDTH) - 2 * SIDE_GAP }
    : {
        position: 'absolute' as const,
        top: props.buttonLayout.y + props.buttonLayout.height + BUTTON_GAP,
        // The right edges meet, whatever the tooltip's width.
        right: window.width - props.buttonLayout.x - props.buttonLayout.width,
        maxWidth: maxWidth ?? window.width - 2 * SIDE_GAP,
      };

  return (
    <OverlayPortal>
      <View style={[styles.screen, props.isScreen && styles.centred]}>
        {!isCloseButtonVisible && (
          <Pressable aria-hidden style={StyleSheet.absoluteFill} onPress={() => onClose()} />
        )}
        <TooltipContent
          title={title}
          description={description}
          maxWidth={maxWidth}
          TooltipIcon={props.TooltipIcon}
          onClose={isCloseButtonVisible ? onClose : undefined}
          style={place}
        />
      </View>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
