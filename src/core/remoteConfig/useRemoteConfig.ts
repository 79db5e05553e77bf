import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { AppLogger } from '@/core/logger';
import type { RemoteConfigValue } from '@/platform/remoteConfig/contract';
import { remoteConfig } from './remoteConfig';

interface Readings {
  string: string;
  boolean: boolean;
  number: number;
}
type Type = keyof Readings;

const readers: { [T in Type]: (value: RemoteConfigValue) => Readings[T] | null } = {
  string: (value) => value.asString(),
  boolean: (value) => value.asBoolean(),
  number: (value) => value.asNumber(),
};

export interface RemoteConfigOptions<T extends Type, Default> {
  type?: T;
  /** Stands for a key that the service doesn't hold, and for every key when it doesn't answer. */
  defaultValue?: Default;
}

export const remoteConfigQuery = <T extends Type = 'string', Default = null>({
  key,
  type = 'string' as T,
  defaultValue = null as Default,
}: RemoteConfigOptions<T, Default> & { key: string }) =>
  queryOptions({
    queryKey: ['REMOTE_CONFIG', key],
    queryFn: async (): Promise<Readings[T] | Default> => {
      try {
        await remoteConfig().fetchAndActivate();
        return readers[type](remoteConfig().getValue(key)) ?? defaultValue;
      } catch (error) {
        AppLogger.error(`Remote config fetch failed for key: ${key}`, error);
        return defaultValue;
      }
    },
  });

/** One switch. The screen waits until it is known; null means that it is not set. */
export function useRemoteConfig<T extends Type = 'string', Default = null>(
  options: RemoteConfigOptions<T, Default> & { key: string },
) {
  const { data, refetch } = useSuspenseQuery(remoteConfigQuery(options));
  return { data, refetch };
}

/** A switch that each artist has for itself. */
export const useSuspenseArtistRemoteConfig = <T extends Type = 'string', Default = null>(
  baseKey: string,
  artistId: string,
  options: RemoteConfigOptions<T, Default> = {},
) => useRemoteConfig<T, Default>({ ...options, key: `${baseKey}_${artistId}` });
