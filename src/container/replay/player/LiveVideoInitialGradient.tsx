/*
 * Lays one edge gradient along the top and one along the bottom.
 */
import { EdgeGradient } from '@/design-system/components/mediaCarousel';

export const LiveVideoInitialGradient = () => (
  <>
    <EdgeGradient position="top" />
    <EdgeGradient position="bottom" />
  </>
);
