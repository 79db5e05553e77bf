/*
 * Offers three ways on from the user's own profile: editing it, choosing its privacy and searching
 * for others. Each handler navigates first and then logs its own event, and none passes route
 * params. The component takes no props and reads no profile data, so its buttons don't depend on
 * what the profile holds.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { SolidButton } from '@/design-system/components/buttons';
import { SearchIcon } from '@/design-system/icons';
import { TALLER_TOUCH_AREA } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';

/** What the owner of a profile can do with it, and the search for others. */
export function UserProfileSettings() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const editProfile = () => {
    navigation.navigate('EditUserProfileScreen');
    logEvent(ANALYTICS_EVENT_KEY.CLICK_PROFILE_EDIT);
  };
  const choosePrivacy = () => {
    navigation.navigate('ProfilePrivacySettingScreen');
    logEvent(ANALYTICS_EVENT_KEY.CLICK_PROFILE_PRIVACY_OPTION);
  };
  const search = () => {
    navigation.navigate('SearchProfileScreen');
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SEARCH_USER);
  };
  // The two text buttons name themselves, while the search shows only an icon and needs its
  // aria-label.
  return (
    <View style={styles.row}>
      <SolidButton text={t('EDIT_PROFILE')} color="Secondary" size="H32" onPress={editProfile} />
      <SolidButton
        text={t('PRIVACY_SETTING_TITLE')}
        color="Secondary"
        size="H32"
        onPress={choosePrivacy}
      />
      <Pressable
        role="button"
        aria-label={t('SEARCH_PROFILE_TITLE')}
        hitSlop={TALLER_TOUCH_AREA}
        onPress={search}
        style={({ pressed }) => [styles.search, pressed && styles.pressed]}
      >
        <SearchIcon width={20} color={tavioColors.Mono200} />
      </Pressable>
    </View>
  );
}

/**
 * The search button has a width but no height: a row stretches its children by default, so it
 * becomes as high as the buttons beside it. The pressed style comes later in the array and so
 * replaces its background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  search: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono650,
  },
  pressed: { backgroundColor: tavioColors.Mono700 },
});
