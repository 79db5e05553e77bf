export { SearchListEmptyComponent } from './SearchListEmptyComponent';
export { SendInfoText } from './SendInfoText';
export { SendTextInput } from './SendTextInput';
export { useNicknameSearch } from './useNicknameSearch';
export { useSearchUser } from './useSearchUser';
export { UserThumbnail } from './UserThumbnail';
