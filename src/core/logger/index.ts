export {
  AppLogger,
  EventLogger,
  LoggerConfig,
  NetworkLogger,
  StreamChatLogger,
  StreamVideoLogger,
  streamLogger,
  type LogExtension,
  type Logger,
  type LogLevel,
} from './logger';
export { maskSecrets } from './maskSecrets';
