import type { ReactNode } from 'react';

/** On phones the native stack moves the pages itself. */
export const PageFade = ({ children }: { children: ReactNode }) => children;
