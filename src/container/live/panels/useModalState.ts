import { useEffect, useEffectEvent, useState } from 'react';
import { onKeyboard } from '@/platform/keyboard';
import { MODAL_CLOSED, MODAL_OPENED, ModalEventBus } from './ModalEventBus';
import { useModalAnimation } from './useModalAnimation';

/** One button above the video, and the panel that it opens. */
export function useModalState() {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const { animateModalOpen, animateModalClose, ...animation } = useModalAnimation();

  // While a fan writes, the panel makes room. It stays open, for the next press of its button.
  const makeRoom = useEffectEvent((isKeyboardUp: boolean) => {
    if (!isKeyboardUp) return animation.animateButtonOpen();
    animation.animateButtonClose();
    animateModalClose();
  });
  useEffect(() => onKeyboard((isUp) => makeRoom(isUp)), []);

  return {
    ...animation,
    isModalVisible,
    openModal: () => {
      ModalEventBus.emit(MODAL_OPENED);
      setIsModalVisible(true);
      animateModalOpen();
    },
    closeModal: () => {
      ModalEventBus.emit(MODAL_CLOSED);
      animateModalClose(() => setIsModalVisible(false));
    },
  };
}
