export { ExpandedTextField } from './ExpandedTextField';
export { TextField, type TextFieldProps } from './TextField';
export { useBlurWithKeyboard } from './useBlurWithKeyboard';
