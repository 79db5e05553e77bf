import { useSuspenseQuery } from '@tanstack/react-query';
import { getNotice } from '@/container/news';
import { QUERY_KEYS } from '@/data';

/** One announcement with its whole text. The screen waits for it. */
export function useGetNoticeById(noticeId: number) {
  const { data: noticeData } = useSuspenseQuery({
    queryKey: QUERY_KEYS.notice.detail({ noticeId }),
    queryFn: async () => {
      const { result } = (await getNotice().noticeControllerGetNoticeDetail(noticeId)).data;
      return { ...result, imageUrlList: result.imageUrlList ?? [] };
    },
  });
  return { noticeData };
}
