export { ModalCard } from './ModalCard';
export { TavioOneButtonModal } from './TavioOneButtonModal';
export { TavioTwoButtonModal } from './TavioTwoButtonModal';
