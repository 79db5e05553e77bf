export { Age } from './Age';
export { NewBadgeLabel } from './NewBadgeLabel';
