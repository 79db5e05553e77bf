/*
 * Covers a replay the fan can't watch yet with its blurred thumbnail, the title of the broadcast,
 * the reason and one button. The page needs only the clip and can be drawn at once, while the
 * button sits in a Suspense of its own because it depends on the membership state. That state
 * picks an entry of the table below, which settles both the button's text and the type that is
 * logged. A press hands the channel to the join flow, whose callback then holds the button still
 * until the page goes.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { Suspense, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useJoinChannel } from '@/container/rooms';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { IMAGE_CHANNEL_CONNECT } from '@/design-system/assets/images';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { BroadcastInfo } from '@/design-system/components/broadcastInfo';
import { SolidButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { MembershipSlotState } from '@/domain/channels';
import type { LiveClip } from '@/domain/liveClips';
import { useArtistStore } from '@/stores';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';

/** Stands in place of a replay that is only for those who have joined the member's channel. */
export function LiveVideoBlockOverlay({ liveClip }: { liveClip: LiveClip }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { title, channel, thumbnailImageUrl, activeAt } = liveClip;

  // Later siblings lie over earlier ones: picture, dimming, then texts and button. The info is
  // placed absolutely, so it takes no room and the reason can centre itself in all the space
  // between the bar and the footer.
  return (
    <View style={[SCREEN_STYLE.container, styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Picture
        source={thumbnailImageUrl}
        alt=""
        contentFit="cover"
        blurRadius={25}
        style={styles.picture}
      />
      <View style={styles.dim} />
      <AppBar variant={AppBarVariant.CLOSE} onRightClick={navigation.goBack} />
      <View style={[styles.info, { top: top + 68 }]}>
        <BroadcastInfo
          title={title}
          channel={channel}
          createdAt={convertISO8601ToLiveSessionFormattedString(activeAt, 'plain')}
        />
      </View>
      <View style={styles.reason}>
        <Image source={IMAGE_CHANNEL_CONNECT} alt="" style={styles.mark} />
        <Text style={styles.title}>{t('LIVE_CLIP_MEMBERSHIP_ONLY_TITLE')}</Text>
        <Text style={styles.description}>
          {t('LIVE_CLIP_MEMBERSHIP_ONLY_DESCRIPTION', { member: channel.name })}
        </Text>
      </View>
      <View style={styles.footer}>
        <Suspense fallback={<SolidButton color="Primary" size="H52" text="" />}>
          <WayInButton liveClip={liveClip} />
        </Suspense>
      </View>
    </View>
  );
}

/** What the fan has to do first, by what their membership has room for. */
const waysIn = {
  [MembershipSlotState.SLOT_ENOUGH]: {
    type: 'subscribe',
    text: 'MEMBERSHIP_JOIN_CHANNEL_WITH_MEMBER_CTA',
  },
  [MembershipSlotState.SLOT_NOT_ENOUGH]: {
    type: 'upgrade',
    text: 'MEMBERSHIP_DIALOG_UPGRADE_TYPE_CTA',
  },
  [MembershipSlotState.SUBSCRIPTION_EXPIRED]: {
    type: 'purchase',
    text: 'MEMBERSHIP_DIALOG_SUBSCRIPTION_TYPE_CTA',
  },
  [MembershipSlotState.NOT_SET]: undefined,
  [MembershipSlotState.CHANNEL_LIST_NOT_FOUND]: undefined,
};

/**
 * Text, logged type and press all hang on one table entry. For NOT_SET and CHANNEL_LIST_NOT_FOUND
 * there is none: the button stays empty, no view is logged and a press does nothing.
 */
function WayInButton({ liveClip: { id, channel } }: { liveClip: LiveClip }) {
  const { t } = useTranslation();
  const artist = useArtistStore((state) => state.currentArtistInfo?.title);
  const { slotState, isJoining, joinChannel } = useJoinChannel();
  // Whoever has just taken the last slot isn't offered more of them until the replay is there.
  const [hasJoined, setHasJoined] = useState(false);
  // If the slot state turns to SLOT_NOT_ENOUGH after the join, the flag still picks the
  // 'subscribe' entry, and the text doesn't change to the upgrade.
  const way = waysIn[hasJoined ? MembershipSlotState.SLOT_ENOUGH : slotState];

  // The given properties are spread last, so they would win over member and video_id.
  const send = (name: string, properties: object) =>
    logEvent(name, { member: channel.name, video_id: id, ...properties });

  const type = way?.type;
  // As an effect event it reads the newest channel and clip without making them dependencies of
  // the effect.
  const logView = useEffectEvent(() => {
    if (type) send(ANALYTICS_EVENT_KEY.VIEW_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER, { type });
  });
  // Artist and channel name are listed because the button's text contains them: a change of either
  // counts as a new view, just as a change of type does. Going from undefined to 'upgrade' logs
  // one view.
  useEffect(() => logView(), [type, artist, channel.name]);

  const enter = () => {
    if (!way || hasJoined) return;
    // Logged before the join starts, so a join that is given up still counts as a click.
    send(ANALYTICS_EVENT_KEY.CLICK_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER, { type });
    // The slot state goes along as it came from the hook. It agrees with the entry chosen above,
    // since hasJoined is still false here.
    void joinChannel({
      channel,
      slotState,
      from: 'video_viewer',
      videoId: id,
      // Nothing here leaves the page. LiveVideoScreen swaps it for the player once the clip says
      // that its channel is connected, and until then the flag makes further presses do nothing.
      onJoined: () => {
        setHasJoined(true);
        send(ANALYTICS_EVENT_KEY.COMPLETE_LIVE_CHANNEL_SUBSCRIBE, { from: 'video' });
      },
    });
  };

  // With no way in, the button keeps its place with an empty text, just like the Suspense
  // fallback, so the footer doesn't jump when the state arrives.
  return (
    <>
      <SolidButton
        color="Primary"
        size="H52"
        text={way ? t(way.text, { member: channel.name, artist }) : ''}
        onPress={enter}
      />
      {isJoining && <TavioLoading />}
    </>
  );
}

/**
 * The page's hidden overflow cuts off the 40 by which the picture reaches out on each side.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  // Larger than the page: the blur is clear along its edges.
  picture: { position: 'absolute', top: -40, bottom: -40, left: -40, right: -40 },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Dim70Black },
  info: { position: 'absolute', left: 0, right: 0 },
  reason: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  mark: { width: 80, height: 80, marginBottom: 32 },
  title: {
    ...tavioTypography.TitleSB20,
    color: tavioColors.Mono0,
    textAlign: 'center',
    marginBottom: 12,
  },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
