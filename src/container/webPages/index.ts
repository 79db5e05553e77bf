export { currentArtistAnswer, currentArtistAnswerV2, userAnswer } from './pageAnswers';
export { readPageMessage, type PageImage, type PageMessage } from './pageMessage';
export { usePageImages } from './usePageImages';
