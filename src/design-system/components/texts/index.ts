export { Age } from './Age';
export { BalancedText } from './BalancedText';
export { NewBadgeLabel } from './NewBadgeLabel';
export { SectionTitle } from './SectionTitle';
