import { useEffect } from 'react';
import { logEvent } from '@/core/analytics';

/** Logs a page about a mission under a name of its own, such as "VIEW_START_CLASS_INFO". */
export function useLogMissionPage(stageName: string, page: string, member: string): void {
  const stage = stageName.toUpperCase().replace(/\s+/g, '');
  useEffect(() => logEvent(`VIEW_START_${stage}_${page}`, { member }), [stage, page, member]);
}
