export { CardRow } from './CardRow';
export { LinkedText } from './LinkedText';
export { TitledList } from './TitledList';
