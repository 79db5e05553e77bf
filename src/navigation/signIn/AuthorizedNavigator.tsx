import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { late } from '@/core/firstScreen';
import { useAuthStore, UserAuthState } from '@/stores';
import { lazyScreens } from '../lazyScreens';

const MainStack = late(async () => (await import('../main/MainStack')).MainStack);
const Onboarding = late(async () => (await import('./Onboarding')).Onboarding);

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
