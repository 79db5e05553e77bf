export { Age } from './Age';
export { NewBadgeLabel } from './NewBadgeLabel';
export { SectionTitle } from './SectionTitle';
