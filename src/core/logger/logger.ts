import { BuildConfig } from '../config';
import { maskSecrets } from './maskSecrets';
import { renderValue } from './renderValue';
import { writeLater } from './writeLater';

const LEVELS = { trace: 0, debug: 1, info: 2, warn: 4, error: 5 } as const;

export type LogLevel = keyof typeof LEVELS;
export type Logger = Record<LogLevel, (message: unknown, ...values: unknown[]) => void>;

const EXTENSIONS = ['network', 'event', 'stream_video', 'stream_chat'] as const;
export type LogExtension = (typeof EXTENSIONS)[number];

type Paint = (text: string) => string;

// Only the development console understands colours.
const paint =
  (code: number): Paint =>
  (text) =>
    __DEV__ ? `\u001b[${code}m${text}\u001b[0m` : text;
const plain: Paint = (text) => text;

const LEVEL_PAINT: Record<LogLevel, Paint> = {
  trace: plain,
  debug: plain,
  info: paint(94),
  warn: paint(93),
  error: paint(91),
};
const EXTENSION_PAINT: Record<LogExtension, Paint> = {
  network: paint(92),
  event: paint(96),
  stream_video: plain,
  stream_chat: plain,
};

function toConsole(level: LogLevel, line: string) {
  if (level === 'error') console.error(line);
  else if (level === 'warn') console.warn(line);
  else console.log(line);
}

function log(
  level: LogLevel,
  extension: LogExtension | undefined,
  message: unknown,
  values: unknown[],
) {
  if (LEVELS[level] < LEVELS[LoggerConfig.severity]) return;
  if (extension && !LoggerConfig.enabledExtensions.includes(extension)) return;

  // Rendered now, because the caller may change its values before the line is written.
  const line = [
    new Date().toTimeString().slice(0, 8),
    extension && EXTENSION_PAINT[extension](extension),
    LEVEL_PAINT[level](level.toUpperCase()),
    maskSecrets([message, ...values].map(renderValue).join(' ')),
  ]
    .filter(Boolean)
    .join(' | ');
  writeLater(() => toConsole(level, line));
}

function createLogger(extension?: LogExtension): Logger {
  const at =
    (level: LogLevel): Logger[LogLevel] =>
    (message, ...values) =>
      log(level, extension, message, values);
  return {
    trace: at('trace'),
    debug: at('debug'),
    info: at('info'),
    warn: at('warn'),
    error: at('error'),
  };
}

/** The logger's settings, which the developer menu changes while the app runs. */
export const LoggerConfig = {
  severity: (BuildConfig.BUILD_ENV === 'PROD' ? 'error' : 'info') as LogLevel,
  severities: Object.keys(LEVELS) as LogLevel[],
  extends: EXTENSIONS,
  enabledExtensions: ['event'] as LogExtension[],

  toggleExtension(extension: LogExtension): void {
    const enabled = LoggerConfig.enabledExtensions;
    LoggerConfig.enabledExtensions = enabled.includes(extension)
      ? enabled.filter((other) => other !== extension)
      : [...enabled, extension];
  },
};

export const AppLogger = createLogger();
export const NetworkLogger = createLogger('network');
export const EventLogger = createLogger('event');
export const StreamVideoLogger = createLogger('stream_video');
export const StreamChatLogger = createLogger('stream_chat');

/** The log callback that the chat and video clients take. They also name levels of their own. */
export function streamLogger(extension: Logger) {
  return (level: string, message: string, ...values: unknown[]): void => {
    if (Object.hasOwn(extension, level)) extension[level as LogLevel](message, ...values);
  };
}
