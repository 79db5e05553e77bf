import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useReducer } from 'react';
import { expect, test } from 'vitest';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { useFocusBackHandler } from './useFocusBackHandler';

const asked: string[] = [];

/** Presses the back key and tells which handlers were asked, and whether one took it. */
function back() {
  asked.length = 0;
  const taken = simulatedPhone.back();
  return [...asked, taken];
}

function Handler({
  name,
  takes = true,
  front,
}: {
  name: string;
  takes?: boolean;
  front?: unknown;
}) {
  useFocusBackHandler(() => {
    asked.push(name);
    return takes;
  }, [front]);
  return null;
}

function Lower() {
  const [draws, draw] = useReducer((count: number) => count + 1, 0);
  const [front, bringForward] = useReducer((count: number) => count + 1, 0);
  return (
    <>
      <Handler name={`bar ${draws}`} front={front} />
      <Handler name="list" takes={false} />
      <button onClick={draw}>draw again</button>
      <button onClick={bringForward}>bring forward</button>
    </>
  );
}

const Upper = () => <Handler name="upper" />;

const navigation = createNavigationContainerRef<{ Lower: undefined; Upper: undefined }>();
const Stack = createNativeStackNavigator();

function App({ overlay }: { overlay?: boolean }) {
  return (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Lower" component={Lower} />
        <Stack.Screen name="Upper" component={Upper} />
      </Stack.Navigator>
      {overlay && <Handler name="overlay" />}
    </NavigationContainer>
  );
}

test('the back key goes to what is in front', () => {
  const { rerender, unmount } = render(<App />);
  expect(back(), 'the latest registered first').toEqual(['list', 'bar 0', true]);

  fireEvent.click(screen.getByText('draw again'));
  expect(back(), 'a new handler in its old place').toEqual(['list', 'bar 1', true]);
  fireEvent.click(screen.getByText('bring forward'));
  expect(back(), 'a changed dependency comes to the front').toEqual(['bar 1', true]);

  act(() => navigation.navigate('Upper'));
  expect(back(), 'only the upper screen').toEqual(['upper', true]);

  rerender(<App overlay />);
  expect(back()).toEqual(['overlay', true]);
  act(() => navigation.goBack());
  expect(back(), 'an overlay stays in front of a screen that regains the focus').toEqual([
    'overlay',
    true,
  ]);
  rerender(<App />);
  expect(back().at(-1), 'the lower screen answers again').toBe(true);

  unmount();
  expect(back(), 'nothing remains').toEqual([false]);
});
