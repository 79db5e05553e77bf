export type { MemberItem } from './memberItem';
export { MemberSelectBottomSheet } from './MemberSelectBottomSheet';
export { SelectableListView } from './SelectableListView';
export { SelectedItemsFooter } from './SelectedItemsFooter';
