import { Text, View } from 'react-native';

export function TavioApp() {
  return (
    <View>
      <Text>Tavio</Text>
    </View>
  );
}
