import { lazy, Suspense, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../tokens';

export interface LoadingProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Size and style of the animation. */
  lottieStyle?: StyleProp<ViewStyle>;
  /** Waits before it shows, so that what loads quickly never flashes; default true. */
  isDelay?: boolean;
  /** Stands below the animation: what is under way. */
  children?: ReactNode;
}

const DELAY = 500;

const LoadingAnimation = lazy<ComponentType<{ style: StyleProp<ViewStyle> }>>(async () => {
  try {
    return await import('./LoadingAnimation');
  } catch {
    // A browser may have lost its network. The layer does its work without the mark.
    return { default: () => null };
  }
});

/** Dims its parent and takes every touch on it while something loads. */
export function PureLoading({
  containerStyle,
  lottieStyle,
  isDelay = true,
  children,
}: LoadingProps) {
  const { t } = useTranslation();
  const [delay] = useState(isDelay ? DELAY : 0);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  if (!isShown) return null;
  const animation = lottieStyle ?? styles.animation;
  return (
    <View
      role="progressbar"
      aria-label={t('LOADING')}
      onStartShouldSetResponder={() => true}
      style={[StyleSheet.absoluteFill, styles.layer, containerStyle]}
    >
      <Suspense fallback={<View style={animation} />}>
        <LoadingAnimation style={animation} />
      </Suspense>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.tavioDim },
  animation: { width: 150, aspectRatio: 1 },
});
