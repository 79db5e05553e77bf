export { PureLoading, type LoadingProps } from './PureLoading';
export { TavioLoading } from './TavioLoading';
