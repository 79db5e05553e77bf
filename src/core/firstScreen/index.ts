export { afterFirstScreen, firstScreenStands, useIsFirstScreenThere } from './firstScreen';
export { late } from './late';
