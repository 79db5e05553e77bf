/*
 * Counts taps and, from the tenth on, opens a dialog that lists the app version and the running
 * bundle.
 */
import { useRef } from 'react';
import { useDialogStore } from '@/design-system/overlays/dialog';
import { device } from '@/platform/device';
import { updater } from '@/platform/updater';

const TAPS = 10;

function describeVersion(): string {
  const { bundleId, minBundleId, channel, fingerprint } = updater.running();
  const rows = [
    ['AppVersion', device.appVersion],
    ['BundleId', bundleId],
    ['MinBundleId', minBundleId],
    ['Channel', channel],
    ['fingerprint', fingerprint],
  ];
  // An empty or absent value becomes a dash, as in 'Channel: -', so every row is always there.
  return rows.map(([name, value]) => `${name}: ${value || '-'}\n`).join('');
}

/** Whoever taps the version ten times learns exactly what runs, to tell it to the support. */
export function useVersionTaps() {
  const { showDialog, resetDialog } = useDialogStore();
  // A ref, since counting needs no new render.
  const taps = useRef(0);
  return () => {
    taps.current += 1;
    // Taps 1 to 9 end here. The count goes back to 0 only through the dialog's button.
    if (taps.current < TAPS) return;
    showDialog({
      title: 'App version Information',
      description: describeVersion(),
      buttonVariant: 'single',
      onPress: () => {
        resetDialog();
        taps.current = 0;
      },
    });
  };
}
