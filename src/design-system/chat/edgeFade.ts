import type { ScrollViewProps, ViewStyle } from 'react-native';

/** How much of a chat's height melts into the picture behind it. */
const AT_TOP = 0.25;
const AT_BOTTOM = 0.025;

/** For a list that begins at its bottom. */
export const fadedList = (height: number): ScrollViewProps => ({
  fadingEdgeLength: { start: height * AT_BOTTOM, end: height * AT_TOP },
});

/** For the view around it. */
export const fadedFrame: ViewStyle = {};
