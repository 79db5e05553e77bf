export { getNotice } from './noticeApi';
