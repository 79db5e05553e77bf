import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { launchScreen } from '@/platform/launchScreen';

export function TavioApp() {
  useEffect(() => launchScreen.hide(), []);
  return (
    <View>
      <Text>Tavio</Text>
    </View>
  );
}
