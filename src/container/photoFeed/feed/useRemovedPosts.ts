import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { Post } from '@/domain/photoFeed';
import { useMimoraScreenUpdateStore } from '@/stores';

/**
 * The posts without those that the fan has deleted or reported, which stay away whatever is read later. With
 * the last one the page closes.
 */
export function useRemovedPosts(posts: Post[], onDeleteSuccess?: () => void) {
  const navigation = useNavigation();
  const untilHere = useUntilHere();
  const { setIsEdited } = useMimoraScreenUpdateStore();
  const [removed, setRemoved] = useState<number[]>([]);
  const feedPosts = posts.filter(({ id }) => !removed.includes(id));

  const leave = async () => {
    await untilHere();
    navigation.goBack();
    onDeleteSuccess?.();
  };
  const removeSelectedMimora = (postId: number) => {
    setIsEdited(true);
    // The last post stays in view while the page closes.
    if (feedPosts.every(({ id }) => id === postId)) void leave();
    else setRemoved((before) => [...before, postId]);
  };
  return { feedPosts, removeSelectedMimora };
}
