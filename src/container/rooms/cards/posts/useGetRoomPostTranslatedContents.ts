import { getRoomPost } from '@/domain/rooms';

/** Nothing is kept: each call asks the server. */
export const useGetRoomPostTranslatedContents = ({ postId }: { postId: number }) => ({
  translateRoomPost: async () =>
    (await getRoomPost().roomPostControllerTranslateRoomPost(postId)).data,
});
