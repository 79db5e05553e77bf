import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useGetArtistList, useGetMe } from '@/data';
import { SharedUIStore, useArtistStore } from '@/stores';
import { useLastViewedArtist } from '../artistsApi';
import { logFromScreen } from './logFromScreen';

/** The way from the screen that opened the picker to the page for following artists. */
export interface PickerNavigation {
  navigate(route: 'ArtistFollow', params: { from: 'switch' }): void;
}

const closeSheet = () => SharedUIStore.getState().setBottomSheetState(false);

export function useArtistPickerViewModel(navigation: PickerNavigation) {
  const { selectedArtistName, setSelectedArtistName } = useArtistStore();
  const { meData } = useGetMe();
  const { artistStringList } = useGetArtistList();
  const { mutate: postLastViewedArtist } = useLastViewedArtist();

  useEffect(() => logFromScreen(ANALYTICS_EVENT_KEY.VIEW_SWITCH_BOTTOMSHEET), []);

  return {
    followingArtists: meData?.followingArtists,
    selectedArtistName,
    onArtistPress: (artistName: string) => {
      setSelectedArtistName(artistName);
      postLastViewedArtist(artistName);
      closeSheet();
      logFromScreen(ANALYTICS_EVENT_KEY.CLICK_SWITCH_BOTTOMSHEET_SELECT, {
        next_artist: artistStringList.indexOf(artistName),
      });
    },
    onFollowPress: () => {
      closeSheet();
      logFromScreen(ANALYTICS_EVENT_KEY.CLICK_SWITCH_BOTTOMSHEET_FOLLOW);
      navigation.navigate('ArtistFollow', { from: 'switch' });
    },
  };
}
