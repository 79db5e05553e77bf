import { useNavigation } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { SharedUIStore } from '@/stores';
import { ArtistSelectBottomSheet } from './ArtistSelectBottomSheet';
import { logFromScreen } from './logFromScreen';
import type { PickerNavigation } from './useArtistPickerViewModel';

/** Opens the artist picker from the artist button of a screen. */
export function useArtistChangeBottomSheet() {
  const navigation = useNavigation<PickerNavigation>();

  const openArtistChangeBottomSheet = () => {
    const ui = SharedUIStore.getState();
    logFromScreen(ANALYTICS_EVENT_KEY.CLICK_ARTIST);
    ui.setBottomSheetStyleProps({
      containerStyle: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
      onBottomSheetClose: () => logFromScreen(ANALYTICS_EVENT_KEY.CLICK_SWITCH_BOTTOMSHEET_CLOSE),
    });
    ui.setBottomSheetContent(<ArtistSelectBottomSheet navigation={navigation} />);
    ui.setBottomSheetState(!ui.bottomSheetState);
  };

  return { openArtistChangeBottomSheet };
}
