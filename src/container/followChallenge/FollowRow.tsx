/*
 * Draws an account's icon, label and link name beside the button that starts the follow step. The
 * row keeps no state of its own: isFollowed is worked out from the challenge's stages. A press
 * therefore changes the button only after refresh has brought back the stage as completed.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { TALLER_TOUCH_AREA } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { FollowAccount } from './useFollowChallenge';
import { useFollowStep } from './useFollowStep';

interface FollowRowProps extends FollowAccount {
  challengeId: string;
  /**
   * Called by the follow step after it has reported the account, so that the list can deliver a
   * new isFollowed.
   */
  refresh: () => void;
}

/** One official account, and whether the fan follows it. */
export function FollowRow(props: FollowRowProps) {
  const { platform, link, isFollowed } = props;
  const { t } = useTranslation();
  // Takes the props whole, because the step needs the challenge's id, the platform, the link and
  // the refresh together.
  const follow = useFollowStep(props);
  // The platform chooses the wording: youtube has the keys for subscribing, instagram those for
  // following. The aria-label puts the platform's label behind this text, since several rows would
  // otherwise have buttons that sound alike.
  const buttonText = t(isFollowed ? platform.following : platform.follow);

  return (
    <View style={styles.row}>
      <Image source={platform.icon} alt="" style={styles.icon} />
      <View style={styles.account}>
        <Text numberOfLines={1} style={styles.label}>
          {t(platform.label)}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {link.name}
        </Text>
      </View>
      <Pressable
        role="button"
        aria-label={`${buttonText} ${t(platform.label)}`}
        disabled={isFollowed}
        hitSlop={TALLER_TOUCH_AREA}
        onPress={() => void follow()}
        style={({ pressed }) => [
          styles.button,
          isFollowed && styles.followed,
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.buttonText, isFollowed && styles.followedText]}>{buttonText}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72 },
  icon: { width: 40, height: 40 },
  account: { flex: 1 },
  label: { ...tavioTypography.BodyM16, color: tavioColors.Mono200 },
  name: { ...tavioTypography.CaptionR13, color: tavioColors.Mono500 },
  button: {
    width: 84,
    alignItems: 'center',
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: tavioColors.Violet500,
    borderRadius: 6,
    backgroundColor: tavioColors.Violet500,
  },
  followed: { borderColor: tavioColors.Violet300, backgroundColor: 'transparent' },
  pressed: { opacity: 0.7 },
  buttonText: { ...tavioTypography.CaptionM12, textAlign: 'center' },
  followedText: { color: tavioColors.Violet300 },
});
