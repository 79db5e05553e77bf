import { useState } from 'react';
import { LongList } from '@/design-system/components/longList';
import { useStreamChatTheme } from '@/design-system/chat/streamChatTheme';
import type { ChatChannel } from '@/platform/chat';
import { groupPlaceOf } from './groupPlace';
import { MessageContent } from './MessageContent';
import { useRecordedMessages } from './useRecordedMessages';

interface RecordedMessageListProps {
  channel: ChatChannel;
  /** Opens at this message; without one at the newest. */
  firstId?: string;
}

/** The chat of a broadcast that is over, to be read like a book. */
export function RecordedMessageList({ channel, firstId }: RecordedMessageListProps) {
  const theme = useStreamChatTheme();
  const { messages, loadOlder, loadNewer } = useRecordedMessages(channel, firstId);
  // Before it stands, the list would lose its place to the lines that come in above.
  const [stands, setStands] = useState(false);
  return (
    <LongList
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <MessageContent
          message={item}
          place={groupPlaceOf(item, messages[index - 1], messages[index + 1])}
        />
      )}
      hasStatelessRows
      maintainVisibleContentPosition={{ startRenderingFromBottom: firstId === undefined }}
      onLoad={() => {
        setStands(true);
        loadOlder();
      }}
      onStartReached={stands ? loadOlder : undefined}
      onEndReached={loadNewer}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ ...theme.messageListContent, paddingBottom: 8 }}
    />
  );
}
