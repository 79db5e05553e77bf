import { useSyncExternalStore } from 'react';
import { reachability } from '@/platform/reachability';
import type { Connection } from '@/platform/reachability/contract';

/** Whether the phone has a network; null while nobody knows yet. */
export const useReachability = (): Connection =>
  useSyncExternalStore(reachability.onChange, reachability.isConnected);
