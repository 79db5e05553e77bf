import { staticAsset } from '@/core/config';
import { assets } from '@/design-system/assets';
import type { OptInType } from './optInType';

interface ConsentContent {
  title: string;
  description?: string;
  /** Each box is a title and a description. */
  boxes?: readonly (readonly [title: string, description: string])[];
  picture?: { source: number | string; aspectRatio: number };
}

const box = (name: string, number: number) =>
  [`OPTIN_${name}_STACK${number}_TITLE`, `OPTIN_${name}_STACK${number}_DESC`] as const;

/** What speaks for the consent at each moment, as keys of the texts. */
export const consentContent: Readonly<Record<OptInType, ConsentContent>> = {
  signup: {
    title: 'OPTIN_UPDATE_TITLE',
    boxes: [1, 2, 3, 4].map((number) => box('UPDATE', number)),
  },
  send: { title: 'OPTIN_SEND_TITLE', boxes: [1, 2].map((number) => box('SEND', number)) },
  solvane: {
    title: 'OPTIN_AFTERVOTE_TITLE',
    description: 'OPTIN_AFTERVOTE_DESC',
    picture: { source: assets.IMAGE_OPTIN_SOLVANE, aspectRatio: 375 / 320 },
  },
  collect: {
    title: 'OPTIN_COLLECT_TITLE',
    description: 'OPTIN_COLLECT_DESC',
    picture: {
      source: staticAsset('image-marketing.png'),
      aspectRatio: 1,
    },
  },
};
