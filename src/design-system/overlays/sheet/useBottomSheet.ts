import { useState } from 'react';

interface BottomSheetCallbacks {
  onView?: () => void;
  onClose?: () => void;
}

/** Whether a screen's sheet is open. The callbacks run at every call, also when nothing changes. */
export function useBottomSheet({ onView, onClose }: BottomSheetCallbacks = {}) {
  const [isBottomSheetVisible, setIsBottomSheetVisible] = useState(false);
  return {
    isBottomSheetVisible,
    openBottomSheet: () => {
      setIsBottomSheetVisible(true);
      onView?.();
    },
    closeBottomSheet: () => {
      setIsBottomSheetVisible(false);
      onClose?.();
    },
  };
}
