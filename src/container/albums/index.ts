export { CollectMelodexScreen } from './tab/CollectMelodexScreen';
