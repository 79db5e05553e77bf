import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OutlinedButton, SolidButton } from '../components/buttons';
import { ModalButtonFooter, OneButtonFooter } from '../components/legacy/footers';
import { TavioTwoButtonModal } from '../components/legacy/modals';
import { TavioCTA } from '../components/legacy/TavioCTA';
import { Dialog } from '../overlays/dialog';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const buttons = {
  SolidButton: (onPress: () => void) => <SolidButton text="Buy" onPress={onPress} />,
  OutlinedButton: (onPress: () => void) => <OutlinedButton text="Buy" onPress={onPress} />,
  TavioCTA: (onPress: () => void) => <TavioCTA buttonText="Buy" onPress={onPress} />,
  OneButtonFooter: (onPress: () => void) => <OneButtonFooter buttonText="Buy" onPress={onPress} />,
  ModalButtonFooter: (onPress: () => void) => (
    <ModalButtonFooter buttonText="Buy" onPress={onPress} />
  ),
};

test.each(Object.entries(buttons))(
  '%s acts once on a burst of taps, also when it is drawn again in between',
  (_name, button) => {
    const calls: string[] = [];
    const tap = () => fireEvent.click(screen.getByRole('button', { name: 'Buy' }));
    const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));

    const { rerender, unmount } = render(button(() => calls.push('first')));
    tap();
    wait(100);
    rerender(button(() => calls.push('second')));
    tap();
    wait(199);
    expect(calls).toEqual([]);
    wait(1);
    expect(calls).toEqual(['second']);

    tap();
    unmount();
    wait(200);
    expect(calls, 'a press goes with its button').toEqual(['second']);
  },
);

const choices = {
  Dialog: (answer: (name: string) => void) => (
    <PortalProvider>
      <Dialog
        buttonVariant="double"
        leftButtonText="Keep"
        rightButtonText="Delete"
        onLeftButtonPress={() => answer('Keep')}
        onRightButtonPress={() => answer('Delete')}
      />
    </PortalProvider>
  ),
  TavioTwoButtonModal: (answer: (name: string) => void) => (
    <TavioTwoButtonModal
      footerLeftButton={{ buttonText: 'Keep', onPress: () => answer('Keep') }}
      footerRightButton={{ buttonText: 'Delete', onPress: () => answer('Delete') }}
    />
  ),
};

test.each(Object.entries(choices))(
  'of two buttons of a %s that are pressed almost together the first acts, also when it closes late',
  (_name, dialog) => {
    const answers: string[] = [];
    const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
    const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));

    render(dialog((name) => answers.push(name)));
    press('Keep');
    wait(150);
    press('Delete');
    wait(500);
    expect(answers).toEqual(['Keep']);
    press('Delete');
    wait(200);
    expect(answers).toEqual(['Keep', 'Delete']);
  },
);
