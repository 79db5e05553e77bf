import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { onSignOut } from '@/core/session';

/** By post: what the fan has begun to write. */
const drafts = createStore<Partial<Record<number, string>>>(() => ({}));
onSignOut(() => drafts.setState({}, true));

/** What the fan writes about a post. It is still there when they have left the page and come back. */
export function useCommentDraft(postId: number) {
  const text = useStore(drafts, (all) => all[postId] ?? '');
  const setText = (next: string) => drafts.setState({ [postId]: next });
  /** Once it has been sent. What has been typed since is the next comment. */
  const forget = (sent: string) => {
    if (drafts.getState()[postId] === sent) setText('');
  };
  return { text, setText, forget };
}
