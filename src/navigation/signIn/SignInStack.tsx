import { createNativeStackNavigator } from '@react-navigation/native-stack';
import LandingScreen from '@/container/signIn/landing/LandingScreen';
import { late } from '@/core/firstScreen';
import { lazyScreens, UpperPage } from '../lazyScreens';
import type { SignInStackParamList } from './params';

const SignInEmailScreen = late(
  async () => (await import('@/container/signIn/email/SignInEmailScreen')).default,
);
const SignInCodeScreen = late(
  async () => (await import('@/container/signIn/code/SignInCodeScreen')).default,
);

const Stack = createNativeStackNavigator<SignInStackParamList>();

/** From the first slide to an accepted code. */
export default function SignInStack() {
  return (
    <Stack.Navigator {...lazyScreens}>
      <Stack.Screen name="LandingScreen" component={LandingScreen} />
      <Stack.Screen name="SignInEmailScreen" component={SignInEmailScreen} layout={UpperPage} />
      <Stack.Screen name="SignInCodeScreen" component={SignInCodeScreen} layout={UpperPage} />
    </Stack.Navigator>
  );
}
