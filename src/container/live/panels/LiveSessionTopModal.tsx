/*
 * Ties a button above the video to the panel it opens. Provider runs useModalState once and shares
 * the result through a context, from which Button and Modal take their opacities and the open
 * state. A press goes through openModal, which announces the opening on ModalEventBus, so that
 * buttons of other groups hear of it too, then mounts the panel and fades it in. Closing announces
 * itself as well, and unmounts the panel only after its fade.
 */
import { createContext, use, useEffect, useEffectEvent, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SolidButton } from '@/design-system/components/buttons';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { MODAL_OPENED, ModalEventBus } from './ModalEventBus';
import { useIsTransparent } from './useIsTransparent';
import { useModalState } from './useModalState';

const GroupContext = createContext<ReturnType<typeof useModalState> | undefined>(undefined);

/**
 * Throws outside a Provider, where the context still holds its default of undefined. `user` only
 * names the caller in the message.
 */
function useGroup(user: string) {
  const group = use(GroupContext);
  if (!group) throw new Error(`${user} must be used within LiveSessionTopModal.Provider`);
  return group;
}

export function useModal() {
  const { isModalVisible, openModal, closeModal, modalOpacity } = useGroup('useModal');
  return { isModalVisible, openModal, closeModal, modalOpacity };
}

const Provider = ({ children }: { children: ReactNode }) => (
  <GroupContext value={useModalState()}>{children}</GroupContext>
);

interface ButtonProps extends Omit<PressableProps, 'onPress'> {
  onPress?: () => void;
}

function Button({ onPress, children, ...touchable }: ButtonProps) {
  const group = useGroup('Button');
  const { buttonOpacity, openModal } = group;
  const isTransparent = useIsTransparent(buttonOpacity);
  const opacity = useAnimatedStyle(() => ({ opacity: buttonOpacity.get() }));

  // As an effect event it reads the group of the latest render, so the effect below can subscribe
  // once and still see whether the panel is visible.
  const followPanels = useEffectEvent((event: string) => {
    // A close in whichever group brings this button back. An opening fades it only while its own
    // panel isn't mounted.
    if (event !== MODAL_OPENED) group.animateButtonOpen();
    else if (!group.isModalVisible) group.animateButtonClose();
  });
  useEffect(() => ModalEventBus.subscribe((event) => followPanels(event)), []);

  const press = () => {
    // The caller's handler comes first: if it throws, the panel stays shut.
    onPress?.();
    openModal();
  };
  return (
    <Animated.View
      pointerEvents={isTransparent ? 'none' : 'auto'}
      aria-hidden={isTransparent}
      style={opacity}
    >
      <Pressable role="button" {...touchable} disabled={isTransparent} onPress={press}>
        {children}
      </Pressable>
    </Animated.View>
  );
}

interface ModalProps {
  children: ReactNode;
  onClose?: () => void;
}

/** Lies over the column of buttons that the group stands in. */
function Modal({ children, onClose }: ModalProps) {
  const { t } = useTranslation();
  const { isModalVisible, closeModal, modalOpacity } = useGroup('Modal');
  const isTransparent = useIsTransparent(modalOpacity);
  const opacity = useAnimatedStyle(() => ({ opacity: modalOpacity.get() }));
  // The hooks above have to stay before this return, since React needs the same hooks on each
  // render.
  if (!isModalVisible) return null;

  const close = () => {
    onClose?.();
    closeModal();
  };
  // A panel that the keyboard has faded out is still mounted: `gone` takes it out of the layout,
  // while its children keep their state.
  return (
    <Animated.View style={[styles.layer, isTransparent && styles.gone, opacity]}>
      <View style={styles.box}>
        {children}
        <SolidButton
          text={t('CLOSE')}
          color="Secondary"
          size="H32"
          containerStyle={styles.close}
          onPress={close}
        />
      </View>
    </Animated.View>
  );
}

export const LiveSessionTopModal = { Provider, Button, Modal };

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    maxWidth: size.TAVIO_MAX_WIDTH,
    zIndex: 1,
  },
  gone: { display: 'none' },
  box: { padding: 16, borderRadius: 12, backgroundColor: tavioColors.Dim90Mono800 },
  close: { marginTop: 16 },
});
