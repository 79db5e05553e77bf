import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useDialogStore } from './useDialogStore';
import { usePageDialog } from './usePageDialog';

it('a page that leaves takes along its own question only', () => {
  const first = renderHook(usePageDialog);
  const second = renderHook(usePageDialog);
  first.result.current.showDialog({ title: 'Leave the channel?', buttonVariant: 'double' });
  second.result.current.showDialog({ title: 'Allow notifications?', buttonVariant: 'double' });

  first.unmount();
  expect(useDialogStore.getState()).toMatchObject({
    isVisible: true,
    dialogProps: { title: 'Allow notifications?' },
  });
  second.unmount();
  expect(useDialogStore.getState().isVisible).toBe(false);
});
