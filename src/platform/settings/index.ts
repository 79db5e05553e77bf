import { requireOptionalNativeModule } from 'expo';
import { settingsFrom, type SettingsRecord } from './contract';

interface EmbeddedConfig {
  extra?: { settings?: SettingsRecord };
}

/**
 * `app.config.ts` puts the settings into the native build. They are read from there and not from
 * `Constants.expoConfig`, which belongs to a downloaded script bundle once one runs.
 */
function embeddedConfig(): EmbeddedConfig {
  const manifest = requireOptionalNativeModule<{ manifest?: string | EmbeddedConfig }>(
    'ExponentConstants',
  )?.manifest;
  return typeof manifest === 'string' ? (JSON.parse(manifest) as EmbeddedConfig) : (manifest ?? {});
}

export const settings = settingsFrom(embeddedConfig().extra?.settings);
