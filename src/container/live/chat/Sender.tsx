import { use, type ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { ChatSender } from '@/platform/chat';
import { EnableMoveToToOtherUserProfileContext } from './EnableMoveToToOtherUserProfileContext';
import { useOpenSenderProfile } from './useOpenSenderProfile';

interface SenderProps {
  user: ChatSender;
  /** Their picture or their name. */
  children: ReactNode;
}

function ProfileLink({ user, children }: SenderProps) {
  const open = useOpenSenderProfile(user);
  return (
    <Pressable role="link" aria-label={user.name} onPress={open}>
      {children}
    </Pressable>
  );
}

/** Who has sent a message. Where the chat allows it, a press opens their profile. */
export function Sender({ user, children }: SenderProps) {
  const isLink = use(EnableMoveToToOtherUserProfileContext);
  return isLink ? <ProfileLink user={user}>{children}</ProfileLink> : children;
}
