export { MyPageRowButton } from './MyPageRowButton';
export { NotiInfoRow } from './NotiInfoRow';
