export { ModalButtonFooter } from './ModalButtonFooter';
export { OneButtonFooter } from './OneButtonFooter';
