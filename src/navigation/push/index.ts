export { setNotification, type PushTokenUpload } from './setNotification';
