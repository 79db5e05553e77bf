export { MyPageRowButton } from './menu/MyPageRowButton';
export { NotiInfoRow } from './account/NotiInfoRow';
