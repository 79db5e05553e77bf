import type { Acceleration } from '../accelerometer/contract';
import type { RemoteControl, RemotePress } from '../audioPlayer/contract';
import { createEvents } from '../events';

export type AppStateName = 'active' | 'background';
export type PermissionAnswer = 'granted' | 'denied';

interface PhoneEvents {
  link: string;
  appState: AppStateName;
  online: boolean;
  /** A press on the system's controls of what plays. */
  mediaControl: RemotePress & { control: RemoteControl };
  acceleration: Acceleration;
  /** How far the phone is turned to its right, in degrees. */
  tilt: number;
  /** Whether the phone shows what plays in a small window over other apps. */
  pictureInPicture: boolean;
  /** What is held before the camera, if anything. */
  code: string | null;
}

type BackHandler = () => boolean;
export type PageOpener = (route: string, params: object) => void;

const LOCALE_KEY = 'phone.locale';
const PERMISSIONS_KEY = 'phone.permissions';
const STORE_ACCOUNT_KEY = 'phone.storeAccount';

/**
 * What a hand or the system does to a phone, in the browser build. The `.web.ts` capabilities listen
 * here, and `window.phone` offers it to people and tests.
 */
function createSimulatedPhone() {
  const events = createEvents<PhoneEvents>();
  const backHandlers: BackHandler[] = [];
  const opened: string[] = [];
  let openPage: PageOpener | undefined;
  let wantedPage: Parameters<PageOpener> | undefined;
  const query = new URLSearchParams(location.search);
  const startLanguage = query.get('lang');
  if (startLanguage) sessionStorage.setItem(LOCALE_KEY, startLanguage);
  // Whoever the app is opened as holds a phone of their own, and pays with it.
  const owner = query.get('as');
  if (owner) sessionStorage.setItem(STORE_ACCOUNT_KEY, owner);

  const state = {
    appState: 'active' as AppStateName,
    online: true,
    code: null as string | null,
    initialLink: query.get('link'),
    launchMessage: query.get('push'),
  };

  const permissions = (): Record<string, PermissionAnswer> =>
    JSON.parse(sessionStorage.getItem(PERMISSIONS_KEY) ?? '{}') as Record<string, PermissionAnswer>;

  return {
    events,
    /** Addresses that the app has opened outside itself, oldest first. */
    opened,
    initialLink: () => state.initialLink,
    /** The push message whose notification started the app; there once. */
    takeLaunchMessage: (): Record<string, object> | null => {
      const message = state.launchMessage;
      state.launchMessage = null;
      return message ? (JSON.parse(message) as Record<string, object>) : null;
    },
    currentAppState: () => state.appState,
    isOnline: () => state.online,
    codeInSight: () => state.code,
    localeTags: (): readonly string[] => {
      const chosen = sessionStorage.getItem(LOCALE_KEY);
      return chosen ? [chosen] : navigator.languages;
    },
    /** Who is signed in to the phone's store. */
    storeAccount: () => sessionStorage.getItem(STORE_ACCOUNT_KEY) ?? 'somebody@tavio.test',
    permissionAnswer: (name: string): PermissionAnswer | undefined => permissions()[name],
    onBack(handler: BackHandler): () => void {
      backHandlers.push(handler);
      return () => {
        const at = backHandlers.lastIndexOf(handler);
        if (at >= 0) backHandlers.splice(at, 1);
      };
    },

    /** Whoever opens pages says so here, and soon opens one that was wanted before. */
    onOpen(opener: PageOpener): () => void {
      openPage = opener;
      if (wantedPage) setTimeout(opener, 0, ...wantedPage);
      wantedPage = undefined;
      return () => {
        if (openPage === opener) openPage = undefined;
      };
    },

    /** Opens any page of a signed-in user, by the name of its route. */
    open(route: string, params: object = {}): void {
      if (openPage) openPage(route, params);
      else wantedPage = [route, params];
    },
    back(): boolean {
      return [...backHandlers].reverse().some((handler) => handler());
    },
    openLink(url: string): void {
      events.emit('link', url);
    },
    appState(next: AppStateName): void {
      state.appState = next;
      events.emit('appState', next);
    },
    online(next: boolean): void {
      state.online = next;
      events.emit('online', next);
    },
    mediaControl(control: RemoteControl, position = 0): void {
      events.emit('mediaControl', { control, position });
    },
    pictureInPicture(isOn: boolean): void {
      events.emit('pictureInPicture', isOn);
    },
    shake(): void {
      events.emit('acceleration', { x: 3, y: 2, z: 1 });
    },
    tilt(degrees: number): void {
      events.emit('tilt', degrees);
    },
    permission(name: string, answer: PermissionAnswer): void {
      sessionStorage.setItem(PERMISSIONS_KEY, JSON.stringify({ ...permissions(), [name]: answer }));
    },
    /** Holds a QR code of this text before the camera, or takes it away. */
    showCode(text: string | null): void {
      state.code = text;
      events.emit('code', text);
    },
    /** The device's language. The app reads it at start, so the page loads again. */
    locale(tag: string): void {
      sessionStorage.setItem(LOCALE_KEY, tag);
      location.reload();
    },
  };
}

export const simulatedPhone = createSimulatedPhone();
