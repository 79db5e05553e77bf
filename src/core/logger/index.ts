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
export { MASK, maskSecrets } from './maskSecrets';
