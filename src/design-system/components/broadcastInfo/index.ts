export { BroadcastInfo } from './BroadcastInfo';
