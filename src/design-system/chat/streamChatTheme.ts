import { createContext, use } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { tavioTypography } from '../tokens';

const NO_MARGIN = { margin: 0 };
const NO_PADDING = { padding: 0 };

/** How the chat looks that lies over a live video: no space of its own, and the video shows through. */
const streamChatTheme = {
  screen: NO_PADDING,
  lastMessage: { marginBottom: 0 },
  messageWrapper: { marginTop: 0 },
  /** A message's place in a run of messages of one person decides its margins. */
  messageAtTop: { marginTop: 0, marginBottom: 0 },
  messageAloneOrAtBottom: { marginTop: 0, marginBottom: 8 },
  messageList: { backgroundColor: 'transparent' },
  messageListContent: { paddingHorizontal: 16 },
  inputRow: {
    ...NO_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingLeft: 15,
    paddingRight: 0,
    paddingVertical: 0,
    backgroundColor: 'transparent',
  },
  inputBox: { ...NO_MARGIN, ...NO_PADDING, height: 24, borderColor: 'transparent' },
  inputText: { ...tavioTypography.BodyR14, ...NO_MARGIN, ...NO_PADDING, lineHeight: 15 },
  loadingSpinner: { width: 15, height: 15 },
} satisfies Record<string, ViewStyle | TextStyle>;

export type StreamChatTheme = typeof streamChatTheme;

/** The root gives it to the chat views, which lie deep in the live screens. */
export const StreamChatThemeContext = createContext<StreamChatTheme>(streamChatTheme);

export const useStreamChatTheme = () => use(StreamChatThemeContext);
