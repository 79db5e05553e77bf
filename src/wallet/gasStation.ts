import { useMutation } from '@tanstack/react-query';
import { tavioHttpClient } from '@/core/api';

/** What a transaction has to carry for the paymaster to pay its gas. */
export interface GasData {
  /** The highest fee for each unit of gas, in wei. */
  standard?: number | string;
  paymasterInput?: string;
}

const PATH = '/bff/v3/gas-station';

export const getGasStation = () => ({
  gasStationControllerAbstractEstimateGasWei: () =>
    tavioHttpClient<GasData>({ url: `${PATH}/abstract`, method: 'GET' }),
  gasStationControllerAbstractEstimateGasGwei: () =>
    tavioHttpClient<GasData>({ url: `${PATH}/abstract-gwei`, method: 'GET' }),
});

/** Every transaction asks anew: fees change, and a transaction with an old one is refused. */
export function useGetAbstractGasStation() {
  const { mutateAsync } = useMutation({
    mutationFn: async () => {
      const answer = await getGasStation().gasStationControllerAbstractEstimateGasWei();
      return answer.data;
    },
    retry: 3,
    // Without a connection it fails in place of waiting for one.
    networkMode: 'always',
  });
  return { getAbstractGasStation: () => mutateAsync() };
}
