export { getNotice } from './noticeApi';
export { mainNewsQueries } from './main/mainNewsQueries';
export { useOpenIntroduced } from './onboarding/useOpenIntroduced';
export { openOutside } from './openOutside';
