import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { OnboardingArtistFollow } from '@/container/artists/onboarding/OnboardingArtistFollow';

const Stack = createNativeStackNavigator();

/** What a new user sees before the app opens: whom to follow, and the cards that greet them. */
export default function Onboarding() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="OnboardingArtistFollow" component={OnboardingArtistFollow} />
    </Stack.Navigator>
  );
}
