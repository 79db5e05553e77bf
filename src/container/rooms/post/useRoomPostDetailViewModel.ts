/*
 * Brings together what the post's screen shows and does. The post, its comments and the channels
 * are read first, and the member's channel is found from them. The list on screen then goes to the
 * hooks that delete, report and send, so that each changes the very list the fan is looking at.
 * Views are logged on opening, and leaving marks posts and live sessions as old.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useCommentActions } from '@/container/comments';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import {
  invalidateQueriesByIncludes,
  QUERY_KEYS,
  refusalOf,
  useCurrentArtistId,
  useReadTogether,
  useRefreshControl,
} from '@/data';
import { channelListQuery, useGetChannelList } from '@/data/channels';
import { ChannelListType } from '@/domain/channels';
import type { Comment } from '@/domain/rooms';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { channelOf } from '../cards';
import { keyOfComments } from './comments/commentList';
import type { CommentProfile } from './comments/commentProfile';
import {
  useDeleteRoomPostComments,
  usePostRoomPostCommentsReport,
} from './comments/roomCommentMutations';
import { FIRST_CHOICE, useCommentChoice } from './comments/useCommentChoice';
import { roomPostCommentsQuery, useGetRoomPostComments } from './comments/useGetRoomPostComments';
import { roomPostQuery, useGetRoomPostById } from './useGetRoomPostById';
import { useSendComment } from './useSendComment';

/**
 * Keyed by what refusalOf gives: 409 leads to COMMENT_ALREADY_REPORTED, and a number without an
 * entry falls back to the general text.
 */
const reportRefusals: Partial<Record<number, string>> = {
  404: 'COMMENT_ALREADY_DELETED',
  409: 'COMMENT_ALREADY_REPORTED',
};

export function useRoomPostDetailViewModel({
  navigation,
  route,
}: MainScreenProps<'RoomPostDetailScreen'>) {
  const { postId: givenId, ...mission } = route.params;
  // Query keys tell "5" from 5, so the id is made a number once, before any key is built from it.
  const postId = Number(givenId);
  const artistId = useCurrentArtistId();

  // The suspending hooks below would otherwise hold each other back, each starting when the one
  // before is done. The comments are asked for with FIRST_CHOICE because useCommentChoice starts
  // with it; another choice here would fetch a list that isn't shown.
  useReadTogether(
    roomPostQuery(postId),
    roomPostCommentsQuery({ postId, ...FIRST_CHOICE }),
    channelListQuery(artistId),
  );
  const { postItem } = useGetRoomPostById(postId);
  const { shown, chosen, isChanging, choose } = useCommentChoice(postId);
  // Built from shown, not chosen: while a new choice is still being read, the old comments are on
  // screen, and changes must go to them.
  const list = { postId, ...shown };
  const { commentList, isEndReached, fetchNextPage } = useGetRoomPostComments(list);
  const { data: channels } = useGetChannelList(artistId, ChannelListType.ALL);

  const member = postItem.artist.name;
  // May find nothing, for instance for a member who has left. Then isConnected is false and
  // openMember does nothing.
  const channel = channelOf(channels, member);
  const channelId = channel?.id;
  const isConnected = channel?.isConnected ?? false;
  const type = mission.challengeId === undefined ? undefined : 'start';
  const post = { member, room_feed_id: postId };

  const [isMuted, setIsMuted] = useState(true);
  // State without a setter: the object from the first render stays, even if isConnected changes
  // later.
  const [mediaLogParams] = useState({
    ...post,
    is_subscribed: isConnected,
    type: 'detail',
    from: 'feed_detail',
  });
  // The properties come last, so a caller's value wins over the post's where names clash.
  const handleLogEvent: typeof logEvent = (name, properties) =>
    logEvent(name, { ...post, ...properties });

  // Reads the values of the moment without making the effect run again when they change.
  const onView = useEffectEvent(() => {
    const properties = { ...post, is_subscribed: isConnected, type };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ROOM_FEED_DETAIL, properties);
    logAppsFlyerEvent('af_content_view_room_feed_detail', properties);
  });
  useEffect(() => onView(), []);

  // Sees the current artistId when the screen goes. Nobody waits for the result, hence void.
  const onClose = useEffectEvent(() => {
    const lives = QUERY_KEYS.liveSessions.list({ artistId, channelId: undefined });
    void invalidateQueriesByIncludes({ queryKeys: [QUERY_KEYS.roomPosts.all, known(lives)] });
  });
  // After the hooks that read: what they still hold would be read anew for nobody.
  useEffect(() => () => onClose(), []);

  // Pulling down renews the post and the list on screen, not the lists of other choices.
  const refresh = useRefreshControl({
    refetchFunctions: [
      () =>
        invalidateQueriesByIncludes({
          queryKeys: [QUERY_KEYS.roomPosts.detail({ postId }), known(keyOfComments(list))],
        }),
    ],
  });

  const openMember = () => {
    // Who has left the group has no room.
    if (channelId) navigation.navigate('RoomArtistScreen', { channelId });
  };
  const openProfile = (profile: CommentProfile) => {
    if (profile.type === 'artist') return openMember();
    navigation.navigate('OtherUserProfileScreen', { userId: profile.id });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'room_feed' });
  };

  const { deleteRoomComment } = useDeleteRoomPostComments(list);
  const { reportRoomComment } = usePostRoomPostCommentsReport(list);
  const { isActing, askAbout } = useCommentActions({
    logParams: { ...post, kind: 'room_feed' },
    deletion: {
      // A comment that is already gone counts as deleted within the mutation, so the failures that
      // get here share one text. Reporting has no such rule and tells them apart.
      send: (commentId) => deleteRoomComment({ commentId }),
      whyNot: () => 'COMMENT_DELETE_FAIL_TOAST',
    },
    report: {
      send: (commentId) => reportRoomComment({ commentId }),
      whyNot: (failure) => reportRefusals[refusalOf(failure)] ?? 'COMMENT_REPORT_FAIL_TOAST',
    },
  });

  // Takes the list on screen and isEndReached, on which it depends whether a new comment can be
  // placed in an oldest-first list.
  const { isSending, isCompletingMission, send } = useSendComment({
    ...list,
    isEndReached,
    mission,
    onSend: () => handleLogEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_CHAT_SEND, { type }),
  });

  return {
    postItem,
    isConnected,
    isMuted,
    setIsMuted,
    mediaLogParams,
    openMember,
    commentList,
    fetchNextPage,
    chosen,
    isChanging,
    choose,
    openProfile,
    askAbout: ({ id, isMyComment }: Comment) => askAbout(id, isMyComment),
    refresh,
    send,
    isSending,
    isBlocked: isActing || isCompletingMission,
    handleLogEvent,
  };
}

/** Without the parts that were left open, so that it fits every key that has the others. */
const known = (key: readonly unknown[]) => key.filter((part) => part !== undefined);
