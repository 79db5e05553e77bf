export { LiveSessionChatWrapper } from './LiveSessionChatWrapper';
export type { FadingProps, FadingStyle, SendLogEvent } from './chatParts';
