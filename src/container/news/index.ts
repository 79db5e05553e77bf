export { getNotice } from './noticeApi';
export { useOpenIntroduced } from './onboarding/useOpenIntroduced';
