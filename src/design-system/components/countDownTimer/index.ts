export { CountDownTimer } from './CountDownTimer';
