import { createNativeStackNavigator } from '@react-navigation/native-stack';
import SignInCodeScreen from '@/container/signIn/code/SignInCodeScreen';
import SignInEmailScreen from '@/container/signIn/email/SignInEmailScreen';
import LandingScreen from '@/container/signIn/landing/LandingScreen';
import type { SignInStackParamList } from './params';

const Stack = createNativeStackNavigator<SignInStackParamList>();

/** From the first slide to an accepted code. */
export default function SignInStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LandingScreen" component={LandingScreen} />
      <Stack.Screen name="SignInEmailScreen" component={SignInEmailScreen} />
      <Stack.Screen name="SignInCodeScreen" component={SignInCodeScreen} />
    </Stack.Navigator>
  );
}
