import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAuthStore, UserAuthState } from '@/stores';
import { lazyAgain } from '@/utils/lazyAgain';
import { lazyScreens } from '../lazyScreens';
import SignInStack from './SignInStack';

const SignUp = lazyAgain(() => import('./SignUp'));

const Stack = createNativeStackNavigator();

/** For whoever is not signed in. Only one flow is there at a time, so none leads back to the other. */
export function AuthenticationNavigator() {
  const needsSignUp = useAuthStore(
    ({ userState }) =>
      userState === UserAuthState.USER_NEED_SIGNUP ||
      userState === UserAuthState.USER_NEED_UPDATE_NICKNAME_BIRTH,
  );

  return (
    <Stack.Navigator {...lazyScreens}>
      {needsSignUp ? (
        <Stack.Screen name="SignUp" component={SignUp} />
      ) : (
        <Stack.Screen name="SignIn" component={SignInStack} />
      )}
    </Stack.Navigator>
  );
}
