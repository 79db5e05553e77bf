import { getQueryClient, QUERY_KEYS } from '@/data';
import { ArtistStore } from '@/stores';

/** After a spin has ended. Pages that lie below read the tickets again too. */
export function refreshSpinTickets(): void {
  const artistId = ArtistStore.getState().getCurrentArtist();
  const queryKey = QUERY_KEYS.spin.tickets({ artistId });
  void getQueryClient().invalidateQueries({ queryKey, refetchType: 'all' });
}
