import { createContext } from 'react';

/** Whether a press on the sender of a message opens their profile. */
export const EnableMoveToToOtherUserProfileContext = createContext(false);
