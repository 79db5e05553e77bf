import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useReducer } from 'react';
import { expect, test } from 'vitest';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { GoBackButton } from '../components/appBar/BarButton';
import { useNoBackWhile } from './useNoBackWhile';

const left: string[] = [];

function Sending() {
  const [isSending, toggle] = useReducer((is: boolean) => !is, false);
  useNoBackWhile(isSending);
  return (
    <>
      <GoBackButton onPress={() => left.push('sending')} />
      <button onClick={toggle}>send</button>
    </>
  );
}

const Above = () => <GoBackButton onPress={() => left.push('above')} />;

const navigation = createNavigationContainerRef<{ Sending: undefined; Above: undefined }>();
const Stack = createNativeStackNavigator();

test('neither the back key nor the arrow leaves a page that sends, and both leave the one above it', () => {
  /** The arrow of the page in front, and then the key. */
  const tryToLeave = () => {
    left.length = 0;
    fireEvent.click(screen.getAllByLabelText('GO_BACK').at(-1)!);
    simulatedPhone.back();
    return left;
  };
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Sending" component={Sending} />
        <Stack.Screen name="Above" component={Above} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(tryToLeave()).toEqual(['sending', 'sending']);
  fireEvent.click(screen.getByText('send'));
  expect(tryToLeave()).toEqual([]);

  act(() => navigation.navigate('Above'));
  expect(tryToLeave()).toEqual(['above', 'above']);
  act(() => navigation.goBack());
  fireEvent.click(screen.getByText('send'));
  expect(tryToLeave()).toEqual(['sending', 'sending']);
});
