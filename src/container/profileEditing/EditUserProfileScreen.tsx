/*
 * Shows the picture, the nickname and the bio of the signed-in user, each with a way to change it:
 * the picture through useChangeImage, the two texts through screens of their own. The screen keeps
 * no copy of the profile but draws what useMyProfile returns, so a change shows up once the
 * profile has been read again.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ProfileImage } from '@/design-system/components/images';
import { LoadingPage } from '@/design-system/components/loading';
import { CameraIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { BIO_HEIGHT } from './bio';
import { ChangeImageSheet } from './ChangeImageSheet';
import { LabelledBox } from './LabelledBox';
import { useChangeImage } from './useChangeImage';
import { useMyProfile } from './useMyProfile';

/** What the fans of the selected artist see of the signed-in user, to be changed piece by piece. */
function EditUserProfileScreen({ navigation }: MainScreenProps<'EditUserProfileScreen'>) {
  const { t } = useTranslation();
  const { profile } = useMyProfile();
  // The sheet part holds just the props of ChangeImageSheet and is spread into it below. What
  // remains in image is change, for the button, and isResetting, for the loading overlay.
  const { sheet, ...image } = useChangeImage();

  // With the empty list the view is logged once per mount, so coming back from a page opened on
  // top of this one does not log it again. The arrow hands on what logEvent returns, and React
  // would take a returned function for a cleanup.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_PROFILE_EDIT), []);

  const changeNickname = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_NICKNAME_CHANGE);
    // The nickname travels as a route parameter. A missing one becomes an empty string, so the
    // next screen gets a string in either case.
    navigation.navigate('EditNicknameScreen', { nickname: profile.nickname ?? '' });
  };

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('EDIT_PROFILE')}
        onLeftClick={navigation.goBack}
      />
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
        <View style={styles.image}>
          <ProfileImage url={profile.profileImageUrl} size={80} />
          <TextButton
            text={t('MY_PAGE_PROFILE_IMAGE_SETTING')}
            LeftIcon={CameraIcon}
            color="Assistive"
            onPress={image.change}
          />
        </View>
        <LabelledBox label={t('NICKNAME_TITLE')} text={profile.nickname} onPress={changeNickname} />
        <LabelledBox
          label={t('BIO_TITLE')}
          text={profile.statusMessage}
          placeholder={t('WRITE_BIO_PLACEHOLDER')}
          minHeight={BIO_HEIGHT}
          onPress={() => navigation.navigate('EditIntroductionScreen')}
        />
      </ScrollView>
      <ChangeImageSheet {...sheet} />
      {image.isResetting && <TavioLoading />}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(EditUserProfileScreen, LoadingPage);

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 40 },
  image: { alignItems: 'center', gap: 8 },
});
