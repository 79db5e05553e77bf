import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useStore } from 'zustand';
import { LiveSessionChatWrapper } from '@/container/live/chat';
import { useLiveSessionOverlayAnimation } from '@/container/live/viewer/useLiveSessionOverlayAnimation';
import { streamClient } from '@/core/live/streamClient';
import { logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { TextButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { liveSessionApi } from '@/domain/liveSessions';
import { CallVideo } from '@/platform/callVideo';
import type { ChatChannel } from '@/platform/chat';
import type { VideoCall } from '@/platform/video';
import { addressWith } from './address';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { SmallPhone } from './SmallPhone';

const ON_AIR = 501;

interface Visit {
  channel?: ChatChannel;
  call: VideoCall;
}

/** A fan's visit to a chat, while the broadcast on air plays. */
function useVisit(chatChannelId: string): Visit | undefined {
  const userId = useGetMe().meData?.id;
  const [visit, setVisit] = useState<Visit>();

  useEffect(() => {
    if (!userId) return;
    const user = { id: `user_${userId}`, profileImage: '' };
    const begin = async () => {
      const { data } = await liveSessionApi.getLiveSessionUserToken(ON_AIR);
      await streamClient.connect('chat', user, data.callToken);
      await streamClient.connect('video', user, data.callToken);
      const filter = { cid: `livestream:${chatChannelId}`, member: user.id };
      const [channel] = await streamClient.chatClient.queryChannels(filter);
      const call = streamClient.videoClient.call('livestream', `call_${ON_AIR}`);
      await call.join();
      setVisit({ channel, call });
    };
    void begin();
    return () => void streamClient.disconnect();
  }, [userId, chatChannelId]);

  return visit;
}

const NotAMember = ({ email }: { email: string }) => (
  <TextButton text={`Open as ${email}`} onPress={() => location.assign(addressWith('as', email))} />
);

function Film({ call }: { call: VideoCall }) {
  const stream = useStore(call.state, (state) => state.stream);
  return stream ? (
    <CallVideo
      stream={stream}
      fit="cover"
      playsInBackground={false}
      floats={false}
      onFrameSize={() => {}}
    />
  ) : null;
}

function OnAir() {
  const visit = useVisit(`live-${ON_AIR}`);
  const [isChatOn, setIsChatOn] = useState(true);
  const {
    pauseOverlayAnimatedStyle,
    pauseButtonAnimatedStyle: _,
    ...overlay
  } = useLiveSessionOverlayAnimation();
  if (!visit) return null;
  if (!visit.channel) return <NotAMember email="live@tavio.test" />;
  return (
    <View style={styles.screen}>
      <View style={StyleSheet.absoluteFill}>
        <Film call={visit.call} />
      </View>
      <Animated.View style={[styles.title, pauseOverlayAnimatedStyle]}>
        <Text style={tavioTypography.TitleSB18}>Tea before rehearsal</Text>
      </Animated.View>
      <LiveSessionChatWrapper
        channel={visit.channel}
        isChatOn={isChatOn}
        setIsChatOn={setIsChatOn}
        {...overlay}
        sendLogEvent={logEvent}
      />
      <View style={styles.button}>
        <TextButton
          text={isChatOn ? 'Chat off' : 'Chat on'}
          onPress={() => setIsChatOn(!isChatOn)}
        />
      </View>
    </View>
  );
}

function Recorded() {
  const visit = useVisit('live-601');
  if (!visit) return null;
  if (!visit.channel) return <NotAMember email="fan@tavio.test" />;
  return (
    <View style={styles.recorded}>
      <LiveSessionChatWrapper
        channel={visit.channel}
        isChatOn
        isClipChatView
        setIsChatOn={() => {}}
        chatContainerAnimatedStyle={{}}
        pauseOverlayPointerEvents={{}}
        handlePauseOverlay={() => {}}
      />
    </View>
  );
}

const Profile = () => <Text style={tavioTypography.BodyM14}>Somebody’s profile</Text>;

export const examples: Example[] = [
  {
    title: 'Over a broadcast',
    Example: () => (
      <AsFan>
        <OnAir />
      </AsFan>
    ),
  },
  {
    title: 'Recorded',
    Example: () => (
      <AsFan>
        <SmallPhone height={520} screens={{ Recorded, OtherUserProfileScreen: Profile }} />
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  screen: { height: 700, marginHorizontal: -16, overflow: 'hidden' },
  recorded: { flex: 1, backgroundColor: tavioColors.Mono750 },
  title: { position: 'absolute', top: 68, left: 16 },
  button: { position: 'absolute', top: 8, right: 8 },
});
