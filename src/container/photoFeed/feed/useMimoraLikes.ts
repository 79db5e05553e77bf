import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getQueryClient, QUERY_KEYS, refusalOf } from '@/data';
import { getMimora, type Post } from '@/domain/photoFeed';
import { vibrate } from '@/platform/haptics';
import { useMimoraScreenUpdateStore } from '@/stores';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { logPropertiesOf } from './feedLog';
import { useDeleteMimoraLike, usePostMimoraLike } from './mimoraMutations';

type Likes = Pick<Post, 'isLikedPost' | 'totalLikeCount'>;

/** By the post's id. */
type AcceptedLikes = Record<number, Likes>;

/**
 * What the server has accepted. Lists that were read before don't know of it, and a fan may open a post from
 * them again. Some minutes after the last feed was closed they have all been read anew, and this is dropped.
 */
const acceptedLikesQuery = {
  queryKey: [...QUERY_KEYS.mimoras.all, 'accepted-likes'],
  enabled: false,
  initialData: {} as AcceptedLikes,
};

/** Only the answer may have got lost. */
const isLikedNow = (postId: number): Promise<boolean | undefined> =>
  getMimora()
    .mimoraControllerGetMimoraPost(postId)
    .then(
      ({ data }) => data.isLikedPost,
      () => undefined,
    );

interface LikeOptions {
  feedFrom: string;
  /** Called once the server has taken a like, and not when one was taken back. */
  onLikePost?: () => void;
}

/** The likes of all posts of a feed. They outlive the posts' views, which come and go, and the feed itself. */
export function useMimoraLikes({ feedFrom, onLikePost }: LikeOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { setIsEdited } = useMimoraScreenUpdateStore();
  const postMimoraLike = usePostMimoraLike();
  const deleteMimoraLike = useDeleteMimoraLike();
  const { data: accepted } = useQuery(acceptedLikesQuery);
  const underWay = useRef(new Set<number>());

  const send = async ({ id, isLikedPost, totalLikeCount }: Post): Promise<boolean> => {
    try {
      await (isLikedPost ? deleteMimoraLike(id) : postMimoraLike(id));
    } catch (error) {
      if ((await isLikedNow(id)) !== !isLikedPost) {
        const isGone = refusalOf(error) === 404;
        const message = t(isGone ? 'MIMORA_TOAST_ALREADY_REMOVED' : 'MIMORA_TOAST_LIKE_FAILED');
        showToast({ type: ToastStatus.INFO, message });
        return isLikedPost;
      }
    }
    vibrate('impactLight');
    if (!isLikedPost) onLikePost?.();
    const likes = {
      isLikedPost: !isLikedPost,
      totalLikeCount: totalLikeCount + (isLikedPost ? -1 : 1),
    };
    getQueryClient().setQueryData<AcceptedLikes>(acceptedLikesQuery.queryKey, (before) => ({
      ...before,
      [id]: likes,
    }));
    setIsEdited(true);
    return !isLikedPost;
  };

  return {
    withLikes: (post: Post): Post => {
      const likes = accepted[post.id];
      // A list that agrees has been read since, and knows of others' likes too.
      return likes && likes.isLikedPost !== post.isLikedPost ? { ...post, ...likes } : post;
    },
    /** One request at a time for each post. */
    toggleLike: async (post: Post) => {
      if (underWay.current.has(post.id)) return;
      underWay.current.add(post.id);
      const like = await send(post);
      underWay.current.delete(post.id);
      const properties = { ...logPropertiesOf(post, feedFrom), like };
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST_LIKE, properties);
    },
  };
}
