import i18next from 'i18next';
import { TEXT_SETS } from '@/core/i18n';
import { LoggerConfig } from '@/core/logger';

/** A function is asked each time the row is drawn, for names that follow a setting. */
type Name = string | (() => string);

export interface DevMenuOption {
  name: Name;
  onPress: () => void;
}

export type DevMenuItem = { key: string; name: Name } & (
  { type: 'single'; onPress: () => void } | { type: 'accordion'; options: DevMenuOption[] }
);

export const textOf = (name: Name) => (typeof name === 'function' ? name() : name);

export const devModalMenu: DevMenuItem[] = [
  {
    key: 'change-language',
    type: 'accordion',
    name: 'change language',
    options: TEXT_SETS.map((language) => ({
      name: language,
      onPress: () => void i18next.changeLanguage(language),
    })),
  },
  {
    key: 'logging-settings-extends',
    type: 'accordion',
    name: 'console log type',
    options: LoggerConfig.extends.map((extension) => ({
      name: () => {
        const isOn = LoggerConfig.enabledExtensions.includes(extension);
        return `${isOn ? 'disable' : 'enable'} ${extension} logging`;
      },
      onPress: () => LoggerConfig.toggleExtension(extension),
    })),
  },
  {
    key: 'logging-settings-severity',
    type: 'accordion',
    name: 'console log severity',
    options: LoggerConfig.severities.map((severity) => ({
      name: `set Log Level to ${severity}`,
      onPress: () => {
        LoggerConfig.severity = severity;
      },
    })),
  },
];
