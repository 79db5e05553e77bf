export { TavioOneButtonModal } from './TavioOneButtonModal';
export { TavioTwoButtonModal } from './TavioTwoButtonModal';
