export {
  SkeletonItem,
  SkeletonPlaceholder,
  type SkeletonPlaceholderProps,
} from './SkeletonPlaceholder';
