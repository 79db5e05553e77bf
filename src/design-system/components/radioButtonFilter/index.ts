export { RadioButtonFilter, type FilterEntry } from './RadioButtonFilter';
