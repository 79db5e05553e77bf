export { DropDownButtonWrapper } from './DropDownButtonWrapper';
export type { DropDownItem } from './dropDownItem';
export { DropDownTextButton } from './DropDownTextButton';
