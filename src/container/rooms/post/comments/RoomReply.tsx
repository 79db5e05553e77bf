/*
 * Shows the member's reply below a comment, indented, with picture and text side by side. Pressing
 * the picture or the name reports the member through the same callback, and a translation is asked
 * for with the reply's own id.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { Reply } from '@/domain/rooms';
import { ChannelMark, RingedPicture } from '../../cards';
import { CommentText } from './CommentText';
import type { OnPressProfileImage } from './commentProfile';

interface RoomReplyProps {
  item: Reply;
  /** The fan has joined the channel of the member who replies. */
  isConnectedChannel: boolean;
  onPressProfileImage: OnPressProfileImage;
  /**
   * Takes the reply's id alone, so the caller has to know the post and the comment it belongs to.
   */
  onPressTranslateReplyButton: (replyId: number) => Promise<{ translatedContent: string }>;
}

/** The member's answer to a comment. */
export function RoomReply({
  item,
  isConnectedChannel,
  onPressProfileImage,
  onPressTranslateReplyButton,
}: RoomReplyProps) {
  // No id goes along: 'artist' stands for the member whose post it is.
  const openMember = () => onPressProfileImage({ type: 'artist' });
  return (
    <View style={styles.row}>
      <Pressable role="button" aria-label={item.nickname} onPress={openMember}>
        <RingedPicture url={item.profileImageUrl} size={32} />
      </Pressable>
      <CommentText
        item={item}
        mark={isConnectedChannel && <ChannelMark />}
        onPressName={openMember}
        translate={() => onPressTranslateReplyButton(item.id)}
        kind="artists_reply_comment"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginTop: 8, marginLeft: 42, marginRight: 40 },
});
