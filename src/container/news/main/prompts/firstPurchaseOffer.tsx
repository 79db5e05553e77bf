/*
 * Decides whether a fan gets the first purchase offer for an artist, and shows it in the shared
 * bottom sheet. The search returns the picture together with the list of artists to store, and the
 * opener writes that list only once the fan accepts. The caller can therefore check between the
 * two steps whether the sheet still fits the moment.
 */
import { ANALYTICS_EVENT_KEY, logEvent, MAIN_BOTTOMSHEET_CONTENT } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { remoteConfig } from '@/core/remoteConfig';
import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  parseStoredJson,
  setLocalAsyncStorageData,
} from '@/core/storage';
import type { Artist } from '@/domain/artist';
import type { Me } from '@/domain/user';
import { SharedUIStore } from '@/stores';
import { wait } from '@/utils/wait';
import { getIsFirstPurchaseUser } from '../banners/barRules';
import { FirstPurchaseSheet } from './FirstPurchaseSheet';

const SEEN_KEY = ASYNC_STORAGE_KEY.IsFirstPurchaseModalSeen;
/** The sheet is on its way out before the shop comes. */
const CLOSING_MS = 100;

const event = { content: MAIN_BOTTOMSHEET_CONTENT.FRIST_PURCHASE };

export interface FirstPurchaseOffer {
  imageUrl: string;
  /** The artists whose offers the fan has followed, with this one. */
  seen: unknown[];
}

/** What the fan is offered who has bought nothing of the artist yet. */
export async function findFirstPurchaseOffer(
  me: Me,
  artist: Artist,
): Promise<FirstPurchaseOffer | undefined> {
  // Nothing stored means no artist yet. A stored value that doesn't parse to an array means no
  // offer. These local checks come before the remote configuration is fetched.
  const stored = await getLocalAsyncStorageData(SEEN_KEY);
  const seen = stored === null ? [] : parseStoredJson<unknown>(stored, undefined);
  if (!Array.isArray(seen) || seen.includes(artist.id)) return undefined;
  if (!getIsFirstPurchaseUser(me, artist)) return undefined;
  try {
    await remoteConfig().fetchAndActivate();
  } catch (error) {
    AppLogger.error('No offer without the remote configuration', error);
    return undefined;
  }
  const imageUrl = remoteConfig()
    .getValue(`main_first_purchase_bottomsheet_img_${artist.id}`)
    .asString();
  // Without a picture configured for this artist there is no offer. With [3] stored and artist 7,
  // the list becomes [3, 7].
  return imageUrl ? { imageUrl, seen: [...(seen as unknown[]), artist.id] } : undefined;
}

export function openFirstPurchaseSheet(
  { imageUrl, seen }: FirstPurchaseOffer,
  openShop: () => void,
) {
  const sheet = SharedUIStore.getState();

  // Storing isn't awaited, so it doesn't hold up the shop. Closing the sheet stores nothing.
  const accept = async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MAIN_BOTTOMSHEET_CTA, event);
    void setLocalAsyncStorageData(SEEN_KEY, JSON.stringify(seen));
    sheet.setBottomSheetState(false);
    await wait(CLOSING_MS);
    openShop();
  };

  // Style and content are set before the sheet is opened.
  sheet.setBottomSheetStyleProps({
    isLightMode: true,
    onBottomSheetClose: () => logEvent(ANALYTICS_EVENT_KEY.CLICK_MAIN_BOTTOMSHEET_CLOSE, event),
  });
  sheet.setBottomSheetContent(
    <FirstPurchaseSheet imageUrl={imageUrl} onAccept={() => void accept()} />,
  );
  sheet.setBottomSheetState(true);
  logEvent(ANALYTICS_EVENT_KEY.VIEW_MAIN_BOTTOMSHEET, event);
}
