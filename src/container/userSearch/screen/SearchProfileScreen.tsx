/*
 * Puts a search field above one of two lists: the users found when the view model is in search
 * mode, the recent ones otherwise. The view model holds the typed text, the search that is run and
 * the recent users. Both lists open a user through the same `openUser`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import {
  ErrorOccurredContent,
  Section,
  withSuspenseFallback,
} from '@/design-system/components/failure';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SendTextInput } from '../SendTextInput';
import { FoundUsers } from './FoundUsers';
import { RecentUserList } from './RecentUserList';
import { useSearchProfileViewModel } from './useSearchProfileViewModel';

/** Finds other fans by nickname, and remembers whom the fan has looked at. */
function SearchProfileScreen({ navigation }: MainScreenProps<'SearchProfileScreen'>) {
  const { t } = useTranslation();
  // `text` is what the field shows, while `search.nickname` is what is looked up; they are
  // separate values.
  const screen = useSearchProfileViewModel();

  // The bar and the field stand outside the section, so they stay in place when the search fails
  // and its error content, with a way to retry, takes the place of the results. `recents` is
  // spread, so its members have to match the props of `RecentUserList`.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('SEARCH_PROFILE_TITLE')}
        onLeftClick={navigation.goBack}
      />
      <KeyboardAvoidingContainer style={styles.page}>
        <View style={styles.field}>
          <SendTextInput
            inputText={screen.text}
            onInputChanged={screen.setText}
            placeholderText={t('SEARCH_PROFILE_PLACEHOLDER')}
          />
        </View>
        {screen.isSearchMode ? (
          // A failure leaves the typed name alone, and the next search tries anew.
          <Section
            retryOn={screen.search}
            failed={(retry) => <ErrorOccurredContent onRefresh={retry} />}
          >
            <FoundUsers nickname={screen.search.nickname} onOpen={screen.openUser} />
          </Section>
        ) : (
          <RecentUserList {...screen.recents} onOpen={screen.openUser} />
        )}
      </KeyboardAvoidingContainer>
    </SafeAreaView>
  );
}

/**
 * The view model is called outside the section, so if it suspends, the loading page replaces the
 * whole screen, field included.
 */
export default withSuspenseFallback(SearchProfileScreen, LoadingPage);

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { paddingHorizontal: 16, paddingTop: 8 },
});
