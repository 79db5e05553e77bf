/*
 * Holds the state of the crop screen: which copies of the card have loaded, whether the error page
 * shows and whether a save is running. A save captures the window's view, uploads it, gives the
 * server time, refetches the user and then rebuilds the navigation stack around a new profile
 * page. A lost network or a failed image sets the error and forgets what had loaded; only
 * onRefresh clears it.
 */
import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useReachability } from '@/core/reachability';
import { useGetMe } from '@/data';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { cardProperties } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { capturePng } from '@/platform/viewCapture';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { wait } from '@/utils/wait';
import { CROP_PICTURES, type CropPicture } from './CropView';
import { usePostProfileImage } from './usePostProfileImage';

/** The server goes on working at the picture after it has answered. */
const PROCESSING_MS = 1500;

export function useEditProfileViewModel({
  navigation,
  route,
}: MainScreenProps<'EditProfileScreen'>) {
  const { vossel, onPressRetry } = route.params;
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const untilHere = useUntilHere();
  const { refetch: refetchMe } = useGetMe();
  const { postProfileImage } = usePostProfileImage();
  const cropViewRef = useRef<View>(null);
  // Only its length is compared with CROP_PICTURES, so each copy should add its name once. It is
  // emptied on failure because the images that mount after a retry report again.
  const [loaded, setLoaded] = useState<readonly CropPicture[]>([]);
  const isConnected = useReachability();
  const [onErrorOccurred, setOnErrorOccurred] = useState(false);

  // Also called while rendering, by the check below. The check skips an error already set, which
  // keeps this from rendering without end, and it ignores a connection state that is not yet
  // known.
  const fail = () => {
    setOnErrorOccurred(true);
    setLoaded([]);
  };
  // The network's return alone doesn't bring the card back: the fan does.
  if (isConnected === false && !onErrorOccurred) fail();

  const log = (event: string) => logEvent(event, { option: 'vossel', ...cardProperties(vossel) });
  // An effect event reads the current card without being a dependency, so the view is logged on
  // mount and not again when the params change.
  const logView = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_MYPAGE_PROFILE_CONFIG_VOSSEL));
  useEffect(() => logView(), []);
  // Runs as the screen leaves the stack, by going back as well as by the reset after a save. The
  // function addListener returns is the effect's cleanup, so a changed callback replaces the old
  // one.
  useEffect(
    () => navigation.addListener('beforeRemove', () => onPressRetry?.()),
    [navigation, onPressRetry],
  );

  /** The tabs beneath stay as they are, and the page that shows the new picture begins anew. */
  const openProfileEditing = () =>
    navigation.dispatch((state) => {
      // With the tabs at index 0, slice(0, 1) keeps them alone, this screen falls away and the new
      // page gets index 1. Were the tabs not found, -1 would lead to an empty slice and the new
      // page alone at index 0.
      const tabs = state.routes.findIndex(({ name }) => name === 'BottomTabNavigator');
      const routes = [...state.routes.slice(0, tabs + 1), { name: 'EditUserProfileScreen' }];
      return CommonActions.reset({ ...state, index: tabs + 1, routes });
    });

  const [isSaving, saveCropImage] = useOneAtATime(async () => {
    try {
      // The ref is filled because the button stays disabled until CropView's images have loaded. A
      // failed capture and a failed upload end alike: a toast, and the fan stays here to try
      // again.
      await postProfileImage(await capturePng(cropViewRef.current!, 'cropped_profile_image'));
    } catch (error) {
      AppLogger.error('The profile image could not be changed', error);
      showToast({ type: ToastStatus.INFO, message: t('MY_PAGE_PROFILE_IMAGE_SETTING_ERROR') });
      return;
    }
    await wait(PROCESSING_MS);
    log(ANALYTICS_EVENT_KEY.APPLY_PROFILE_PICTURE);
    // Has to come after the wait, or it could still bring the old picture to the page that opens
    // next.
    await refetchMe();
    // Not awaited: the fan may have turned to another page, which the loading layer would cover.
    void untilHere().then(openProfileEditing);
  });

  // If the error page appears during a save, the screen no longer counts as loading and the fan
  // may go back, although the save itself runs on.
  const isLoading = isSaving && !onErrorOccurred;
  useNoBackWhile(isLoading);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isLoading }), [navigation, isLoading]);

  return {
    cropViewRef,
    isLoading,
    isLoaded: loaded.length === CROP_PICTURES.length,
    onErrorOccurred,
    // Builds on the latest list, so two loads reported before the next render don't overwrite each
    // other.
    onLoad: (picture: CropPicture) => setLoaded((others) => [...others, picture]),
    onImageError: fail,
    onPressCancel: navigation.goBack,
    // If the network is still gone, the next render finds that and sets the error again.
    onRefresh: () => setOnErrorOccurred(false),
    postProfileImage: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_PROFILE_CONFIG_VOSSEL_CTA);
      void saveCropImage();
    },
  };
}
