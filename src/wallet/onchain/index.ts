// The only door to this folder for what runs before the first transaction. Behind one door, the
// chain library stays out of the script that every start loads.
export { sendVossel } from './sendVossel';
export { voteSolvane } from './voteSolvane';
