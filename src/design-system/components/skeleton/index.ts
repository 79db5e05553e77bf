export {
  SkeletonItem,
  SkeletonPlaceholder,
  type SkeletonPlaceholderProps,
} from './SkeletonPlaceholder';
export { SkeletonWrapper } from './SkeletonWrapper';
