import type { Vossel, VosselArtist } from '@/domain/cards';

/** A card that the server has just granted. */
export interface WelcomeVossel extends Omit<Vossel, 'artists' | 'artist'> {
  artist: VosselArtist;
}

/** Without cards when there was nothing to grant. */
export interface WelcomeVosselRes {
  vossels?: WelcomeVossel[];
}

export const vosselWelcomeDtoToCollection = (card: WelcomeVossel): Vossel => ({
  ...card,
  artists: [card.artist.name],
  artist: { name: card.artist.name, category: card.artist.category },
});
