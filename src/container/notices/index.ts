export { PressableCard } from './PressableCard';
export { LinkedText } from './LinkedText';
export { TitledList } from './TitledList';
