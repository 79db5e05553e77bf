export { currentArtistAnswer, currentArtistAnswerV2, userAnswer } from './pageAnswers';
export { readPageMessage, type PageImage, type PageMessage } from './pageMessage';
export { useOnArtistChange } from './useOnArtistChange';
export { usePageImages } from './usePageImages';
