import { useState } from 'react';
import { useGetBestMimoras } from '@/data/photoFeed';
import { ANIM_HEART } from '@/design-system/assets/animations';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { FullScreenLottie } from '@/design-system/components/fullScreen';
import { LoadingPage } from '@/design-system/components/loading';
import { FeedFrom, MimoraType } from '@/domain/photoFeed';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import type { MimoraFeedScreenParams } from '@/navigation/main/params/photoFeed';
import { MimoraFeedContent } from './MimoraFeedContent';
import { useGetMimoraById } from './useGetMimoraById';

type Params = MimoraFeedScreenParams;

/** Photos as high as the screen, from wherever the fan has pressed one. */
export default withSuspenseFallback(({ route }: MainScreenProps<'MimoraFeedScreen'>) => {
  const { id, from, type, archiveNo, post, feedFrom, ...params } = route.params;
  const [playLottie, setPlayLottie] = useState(false);

  // Another link may be followed while the page is open: it begins anew with each post.
  if (type === MimoraType.BEST) return <BestPostFetcher key={id} id={id} />;
  if (id !== undefined && from !== undefined) {
    return <MimoraDetailFetcher key={id} id={id} from={from} type={type} archiveNo={archiveNo} />;
  }
  if (!post || !feedFrom) return null;
  return (
    <>
      <MimoraFeedContent
        {...params}
        post={post}
        feedFrom={feedFrom}
        onLikePost={() => setPlayLottie(true)}
      />
      {playLottie && (
        <FullScreenLottie source={ANIM_HEART} onAnimationFinish={() => setPlayLottie(false)} />
      )}
    </>
  );
}, LoadingPage);

/** For links to one of the best posts. */
function BestPostFetcher({ id }: Pick<Params, 'id'>) {
  if (id === undefined) throw new Error('id is required');
  const { bestPost } = useGetBestMimoras();
  const initialIndex = bestPost.findIndex((post) => String(post.id) === String(id));
  return <MimoraFeedContent post={bestPost} feedFrom={FeedFrom.BEST} initialIndex={initialIndex} />;
}

/** For links to any other post. */
function MimoraDetailFetcher({
  id,
  from,
  type,
  archiveNo,
}: Required<Pick<Params, 'id' | 'from'>> & Pick<Params, 'type' | 'archiveNo'>) {
  const { mimoraDetail } = useGetMimoraById(id);
  // Should the post go later on, the fan may be far from it.
  const [start] = useState(mimoraDetail);
  // Links outlive the posts that they lead to. An empty feed says so.
  if (!start) return <MimoraFeedContent post={[]} feedFrom={from} />;
  const isFromArchive = type === MimoraType.ARCHIVE && archiveNo !== undefined;
  const post = isFromArchive ? { ...start, archiveNo: Number(archiveNo) } : start;
  return <MimoraFeedContent post={post} feedFrom={from} />;
}
