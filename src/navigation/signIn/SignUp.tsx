import { createNativeStackNavigator } from '@react-navigation/native-stack';
import BirthScreen from '@/container/signIn/signUp/birth/BirthScreen';
import NicknameScreen from '@/container/signIn/signUp/nickname/NicknameScreen';
import Terms from '@/container/signIn/signUp/terms/Terms';
import { useAuthStore, UserAuthState } from '@/stores';
import type { SignUpParamList } from './params';

const Stack = createNativeStackNavigator<SignUpParamList>();

/** Makes a user of somebody whom the login service has let in. */
export default function SignUp() {
  const userState = useAuthStore((auth) => auth.userState);
  // Whoever has an account has agreed to the terms before.
  const hasAccount = userState === UserAuthState.USER_NEED_UPDATE_NICKNAME_BIRTH;

  return (
    <Stack.Navigator
      key={userState}
      initialRouteName={hasAccount ? 'Birth' : 'Terms'}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name="Terms" component={Terms} />
      <Stack.Screen name="Birth" component={BirthScreen} />
      <Stack.Screen name="Nickname" component={NicknameScreen} />
    </Stack.Navigator>
  );
}
