/*
 * Fills the app bar of the signed-in user's profile. The left side opens the sheet for changing
 * the artist, and the right side goes to MyPage and then logs the click.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SettingsIcon } from '@/design-system/icons';
import type { MainStackParamList } from '@/navigation/main/params';

/** The way to the other artists, to the shop and to the account. */
export function ActivityScreenHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();
  const openMyPage = () => {
    navigation.navigate('MyPage');
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE);
  };
  // The right side shows only an icon, so the translated label is what a screen reader has to go
  // by.
  return (
    <AppBar
      variant={AppBarVariant.ARTIST_ICON}
      onLeftClick={openArtistChangeBottomSheet}
      Icon={SettingsIcon}
      iconLabel={t('SETTING')}
      onRightClick={openMyPage}
    />
  );
}
