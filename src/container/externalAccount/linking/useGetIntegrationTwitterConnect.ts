import { useMutation } from '@tanstack/react-query';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { links } from '@/platform/links';
import { getIntegration } from '../getIntegration';
import { awaitReturn } from './awaitedReturn';

/** Opens the page on which X asks the fan, outside the app. */
export function useGetIntegrationTwitterConnect() {
  const ifStillHere = useIfStillHere();
  const { mutateAsync: startTwitterConnect } = useMutation({
    mutationFn: async (mission: AttendanceMissionParams) => {
      const { data } = await getIntegration().integrationControllerTwitterStart();
      if (!data.success) throw new Error('The server has no page of X to open');
      // Whoever has signed out meanwhile must not leave a permission to the next fan.
      let opening: Promise<void> | undefined;
      ifStillHere(() => {
        const { redirectUrl } = data;
        opening = awaitReturn(redirectUrl, mission).then(() => links.open(redirectUrl));
      });
      await opening;
    },
  });
  return { startTwitterConnect };
}
