import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckIcon } from '../../icons';
import { colors, typography } from '../../tokens';
import { Picture } from '../images';

interface DefaultImageTitleCardProps {
  onPress?: () => void;
  type?: 'select' | 'follow';
  artistName?: string;
  /** Address of the artist's picture. */
  imageSrc?: string;
  isSelected?: boolean;
  isFollowing?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An artist in a list, to select or to follow. */
export const DefaultImageTitleCard = memo(function DefaultImageTitleCard({
  onPress,
  type = 'select',
  artistName,
  imageSrc,
  isSelected = false,
  isFollowing = false,
  containerStyle,
}: DefaultImageTitleCardProps) {
  const isDimmed = type === 'select' && !isSelected;

  return (
    <Pressable
      role="button"
      aria-pressed={type === 'select' ? isSelected : isFollowing}
      aria-selected={type === 'select' ? isSelected : isFollowing}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.row, pressed && styles.pressedRow, containerStyle]}
    >
      {({ pressed }) => (
        <>
          <View style={styles.artist}>
            {imageSrc ? (
              <Picture
                source={imageSrc}
                priority="high"
                style={styles.picture}
                accessibilityLabel=""
              />
            ) : (
              <View style={styles.noPicture} />
            )}
            <Text numberOfLines={1} style={[styles.name, isDimmed && styles.dimmedName]}>
              {artistName}
            </Text>
          </View>
          {type === 'follow' ? (
            <FollowMark isFollowing={isFollowing} isPressed={pressed} />
          ) : (
            isSelected && <CheckIcon color={colors.violet400} />
          )}
        </>
      )}
    </Pressable>
  );
});

/** Looks like a button, but the whole row is pressed. */
function FollowMark({ isFollowing, isPressed }: { isFollowing: boolean; isPressed: boolean }) {
  const { t } = useTranslation();
  const fill = isPressed ? colors.violet700 : colors.violet500;
  return (
    <View
      style={[
        styles.follow,
        isFollowing
          ? { borderColor: colors.violet300 }
          : { backgroundColor: fill, borderColor: fill },
      ]}
    >
      <Text
        numberOfLines={1}
        style={[typography.subtitle_2, { color: isFollowing ? colors.violet300 : 'white' }]}
      >
        {t(isFollowing ? 'FOLLOWING' : 'FOLLOW')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '100%',
    height: 68,
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.mono600,
    backgroundColor: colors.mono700,
  },
  pressedRow: { backgroundColor: colors.mono800 },
  artist: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.mono700,
  },
  noPicture: { width: 44, height: 44, borderRadius: 22, backgroundColor: 'white' },
  name: { ...typography.title_2, flexShrink: 1, color: colors.tavioWhite },
  dimmedName: { color: colors.mono500 },
  follow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 28,
    borderRadius: 6,
    borderWidth: 1,
  },
});
