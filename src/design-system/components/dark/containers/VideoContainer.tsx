import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AppLogger } from '@/core/logger';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { PlayIcon } from '@/design-system/icons';
import { colors } from '@/design-system/tokens';
import { lazyAgain } from '@/utils/lazyAgain';
import { Picture } from '../../images';

const PagePlayer = lazyAgain(() => import('./PagePlayer'));

interface VideoContainerProps {
  videoUrl: string;
  thumbnailUrl: string;
  /** Shows the player's own controls. */
  useController?: boolean;
  allowFullScreen?: boolean;
  videoStyle?: StyleProp<ViewStyle>;
}

/** A video in a page: a picture until the first tap, so that a page of videos loads none of them. */
export const VideoContainer = memo(function VideoContainer({
  videoUrl,
  thumbnailUrl,
  useController = false,
  allowFullScreen = false,
  videoStyle,
}: VideoContainerProps) {
  const { t } = useTranslation();
  const [isStarted, setIsStarted] = useState(false);
  const isFocused = useIsInFront();
  useEffect(() => AppLogger.info('isFocused', isFocused), [isFocused]);

  return (
    <View style={styles.block}>
      {isStarted ? (
        <PagePlayer
          videoUrl={videoUrl}
          isPaused={!isFocused}
          hasControls={useController}
          allowFullScreen={allowFullScreen}
          style={[videoStyle, StyleSheet.absoluteFill]}
        />
      ) : (
        <Pressable
          role="button"
          aria-label={t('PLAY')}
          onPress={() => setIsStarted(true)}
          style={styles.thumbnail}
        >
          <Picture source={thumbnailUrl} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          <View style={styles.mark}>
            <PlayIcon width={32} />
          </View>
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    aspectRatio: 16 / 9,
    marginHorizontal: 20,
    borderRadius: 12,
    backgroundColor: colors.mono800,
  },
  thumbnail: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 54,
    borderRadius: 16,
    backgroundColor: colors.tavioDim,
  },
});
