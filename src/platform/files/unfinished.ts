/** What is being written has a name of its own, and takes the file's name once it is complete. */
const ENDING = '.part';

export const unfinished = (path: string) => path + ENDING;
export const isFinished = (name: string) => !name.endsWith(ENDING);
