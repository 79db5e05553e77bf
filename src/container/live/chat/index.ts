export { LiveSessionChatWrapper } from './LiveSessionChatWrapper';
export type { FadingStyle, SendLogEvent } from './chatParts';
