import { PortalProvider } from '@gorhom/portal';
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ErrorBoundary } from '../components/failure/ErrorBoundary';
import { OverlayPortal } from './OverlayPortal';

test('an overlay that can’t be drawn takes its own page along, and no other', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  let isBroken = true;
  const Content = () => {
    if (isBroken) throw new Error('broken');
    return 'the overlay';
  };
  render(
    <PortalProvider>
      <p>another page</p>
      <ErrorBoundary fallback={(reset) => <button onClick={reset}>try again</button>}>
        <OverlayPortal>
          <Content />
        </OverlayPortal>
      </ErrorBoundary>
    </PortalProvider>,
  );
  screen.getByText('another page');
  isBroken = false;
  fireEvent.click(screen.getByText('try again'));
  screen.getByText('the overlay');
  expect(screen.queryByText('try again')).toBeNull();
});
