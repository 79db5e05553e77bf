export { TavioApp as Entry } from './TavioApp';
