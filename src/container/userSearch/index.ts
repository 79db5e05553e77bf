export { SendTextInput } from './SendTextInput';
export { useNicknameSearch } from './useNicknameSearch';
export { useSearchUser } from './useSearchUser';
export { UserSearchList } from './UserSearchList';
export { UserThumbnail } from './UserThumbnail';
