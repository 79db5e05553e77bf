import { useMutation } from '@tanstack/react-query';
import { links } from '@/platform/links';
import { getIntegration } from '../getIntegration';
import { awaitReturn } from './awaitedReturn';

/** Opens the page on which X asks the fan, outside the app. */
export function useGetIntegrationTwitterConnect() {
  const { mutateAsync: startTwitterConnect } = useMutation({
    mutationFn: async () => {
      const { data } = await getIntegration().integrationControllerTwitterStart();
      if (!data.success) return;
      await awaitReturn(data.redirectUrl);
      await links.open(data.redirectUrl);
    },
  });
  return { startTwitterConnect };
}
