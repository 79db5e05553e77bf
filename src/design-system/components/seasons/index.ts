export { SeasonColumns } from './SeasonColumns';
