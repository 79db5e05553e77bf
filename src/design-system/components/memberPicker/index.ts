export { chunkWithPad } from './chunkWithPad';
export type { MemberItem } from './memberItem';
export { SelectableListView } from './SelectableListView';
export { SelectedItemsFooter } from './SelectedItemsFooter';
