/*
 * Draws the top of a member's room and offers the fan one choice in a bottom sheet: to join the
 * channel or to leave it. What is shown follows from the channel passed in, while the membership
 * hook carries out the change and reports how far it is. The more button opens the sheet, and the
 * button inside closes it and starts the change.
 */
import { useTranslation } from 'react-i18next';
import { Image as Icon, Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { RichText } from '@/design-system/components/richText';
import { LeaveIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { BottomSheet, useBottomSheet } from '@/design-system/overlays/sheet';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Channel } from '@/domain/channels';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { ChannelMark } from '../../cards';
import { useChannelMembership } from './useChannelMembership';

/**
 * Defined once at module level, so the button gets the same component type at each render and the
 * icon is not mounted anew.
 */
const LeaveMark = () => <LeaveIcon width={24} color={tavioColors.Mono200} />;

/** Whose room it is, and how long the fan has been with them. */
export function RoomArtistHeader({ channel }: { channel: Channel }) {
  const { t } = useTranslation();
  // The day count needs both a joined channel and a value. Zero days still counts as a value; null
  // or undefined falls back to the plain title.
  const { name: member, isConnected, daysTogether } = channel;
  // The two flags do different work: isChanging disables the button in the sheet, isSending lays
  // the loading overlay over the screen.
  const { isChanging, isSending, joinOrLeave } = useChannelMembership(channel);
  const sheet = useBottomSheet({
    onView: () =>
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_CHANNEL_MEMBER_TOUCH_TARGET, {
        member,
        period: daysTogether,
      }),
  });

  return (
    <View style={styles.header}>
      <Picture source={channel.profileImageUrl} accessibilityLabel="" style={styles.picture} />
      <View style={styles.nameRow}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {member}
        </Text>
        {isConnected && <ChannelMark size={20} />}
      </View>
      <View style={styles.lastRow}>
        {isConnected && daysTogether != null ? (
          <RichText
            i18nKey="LIVE_CHANNEL_D_DAY"
            values={{ dday: formatNumbersOnlyWithComma(daysTogether) }}
            style={styles.text}
          />
        ) : (
          <Text style={styles.text}>{t('ROOM_ARTIST_HEADER_TITLE', { member })}</Text>
        )}
        <Pressable
          role="button"
          aria-label={t('SHOW_MORE')}
          hitSlop={8}
          onPress={sheet.openBottomSheet}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Icon
            source={assets.ICON_MORE}
            tintColor={tavioColors.Mono600}
            alt=""
            style={styles.icon}
          />
        </Pressable>
      </View>

      <BottomSheet isVisible={sheet.isBottomSheetVisible} close={sheet.closeBottomSheet}>
        <View style={styles.choice}>
          <SolidButton
            color="Secondary"
            text={
              isConnected
                ? t('LIVE_CHANNEL_LEAVE_TEXT')
                : t('MEMBERSHIP_JOIN_CHANNEL_WITH_MEMBER_CTA', { member })
            }
            leftIcon={isConnected ? LeaveMark : undefined}
            disabled={isChanging}
            onPress={() => {
              // Closed before the change starts, because leaving opens a dialog of its own.
              sheet.closeBottomSheet();
              // Decides by the same isConnected that chose the label, so what the button says and
              // what it does agree.
              joinOrLeave();
            }}
            containerStyle={styles.choiceButton}
          />
        </View>
      </BottomSheet>
      {isSending && <TavioLoading />}
    </View>
  );
}

/**
 * The radius of 40 is half of the picture's 80 and makes it a circle. A long name shrinks and is
 * cut to one line, which leaves room for the mark beside it. The more button measures 32, and its
 * hitSlop of 8 on each side makes 48 points touchable.
 */
const styles = StyleSheet.create({
  header: { padding: 16 },
  picture: { width: 80, height: 80, borderRadius: 40, backgroundColor: tavioColors.Mono700 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 12 },
  name: { ...tavioTypography.LargetitleSB24, flexShrink: 1 },
  lastRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { ...tavioTypography.BodyR16, flexShrink: 1, color: tavioColors.Mono500 },
  more: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  pressed: { backgroundColor: tavioColors.Dim50Mono650 },
  icon: { width: 24, height: 24 },
  choice: { flexDirection: 'row' },
  choiceButton: { flexDirection: 'row', gap: 8 },
});
