/*
 * Frames the signed-in user's profile. The header stands outside the suspended body, so it stays
 * in place while ActivitySkeleton fills in for a body that is still loading.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import { ActivityMainScreenBody } from './ActivityMainScreenBody';
import { ActivityScreenHeader } from './ActivityScreenHeader';
import { ActivitySkeleton } from './ActivitySkeleton';

/**
 * Made once, outside the component: wrapping during render would give a new component type each
 * time and remount the body.
 */
const Body = withSuspenseFallback(ActivityMainScreenBody, ActivitySkeleton, { isTabScreen: true });

/** The signed-in user's own profile. */
export default function ActivityMainScreen() {
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <ActivityScreenHeader />
      <Body />
    </SafeAreaView>
  );
}
