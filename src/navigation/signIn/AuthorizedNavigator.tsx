import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAuthStore, UserAuthState } from '@/stores';
import { lazyAgain } from '@/utils/lazyAgain';
import { lazyScreens } from '../lazyScreens';
import { MainStack } from '../main/MainStack';

const Onboarding = lazyAgain(() => import('./Onboarding'));

const Stack = createNativeStackNavigator();

/** For a signed-in user: first the artists to follow, then the app itself. */
export function AuthorizedNavigator() {
  const needsOnboarding = useAuthStore(
    ({ userState }) => userState === UserAuthState.USER_NEED_ONBOARDING,
  );

  return (
    <Stack.Navigator {...lazyScreens}>
      {needsOnboarding ? (
        <Stack.Screen name="Onboarding" component={Onboarding} />
      ) : (
        <Stack.Screen name="MainStack" component={MainStack} />
      )}
    </Stack.Navigator>
  );
}
