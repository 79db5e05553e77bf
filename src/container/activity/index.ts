export { ActivityScreenOwnedVossel } from './ownedVossel/ActivityScreenOwnedVossel';
export { useOwnedVossel } from './ownedVossel/useOwnedVossel';
