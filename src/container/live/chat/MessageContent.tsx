/*
 * Draws one message of a live or recorded chat, either as a moderator's notice or as a fan's line.
 * The list works out the line's `place` among its neighbours, and from that alone follow the
 * portrait, the name and the spacing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStreamChatTheme } from '@/design-system/chat/streamChatTheme';
import { ProfileImage } from '@/design-system/components/images';
import { ModeratorIcon } from '@/design-system/icons';
import { textOverPicture } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ChatMessage } from '@/platform/chat';
import type { GroupPlace } from './groupPlace';
import { Sender } from './Sender';

const MODERATOR = 'tavio_moderator';
/**
 * Used for the portrait and for the indent that replaces it, so that the texts of a group stay in
 * one column.
 */
const PORTRAIT = 28;

interface MessageContentProps {
  message: ChatMessage;
  place: GroupPlace;
}

/** One line of a chat. Only the first of several by one person says who they are. */
export function MessageContent({ message: { text, user }, place }: MessageContentProps) {
  const theme = useStreamChatTheme();
  // The role is checked before the place, so a notice looks the same wherever it stands in a
  // group. It has no `Sender`, and thus nothing to press for a profile.
  if (user.role === MODERATOR) return <ModeratorNotice text={text} />;

  // Of three lines in a row by one person, the first shows portrait and name, the middle one
  // neither, and the last takes the style of a group's bottom. A `single` line is first and last
  // at once.
  const isFirst = place === 'top' || place === 'single';
  const isLast = place === 'bottom' || place === 'single';
  return (
    <View style={[styles.line, isLast ? theme.messageAloneOrAtBottom : theme.messageAtTop]}>
      {isFirst ? (
        <Sender user={user}>
          <ProfileImage url={user.image} size={PORTRAIT} />
        </Sender>
      ) : (
        <View style={styles.indent} />
      )}
      <View style={styles.texts}>
        {isFirst && (
          <Sender user={user}>
            <Text style={styles.name}>{user.name}</Text>
          </Sender>
        )}
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const ModeratorNotice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <ModeratorIcon />
    <Text style={styles.noticeText}>{text}</Text>
  </View>
);

/**
 * Texts begin 36 from the left edge with or without a portrait: 28 for the portrait or indent, and
 * the gap of 8.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  indent: { width: PORTRAIT, height: 10 },
  name: { ...tavioTypography.CaptionSB12, ...textOverPicture },
  text: { ...tavioTypography.BodyR14, ...textOverPicture },
  texts: { flex: 1, alignItems: 'flex-start' },
  notice: {
    flexDirection: 'row',
    gap: 4,
    marginVertical: 8,
    padding: 8,
    paddingRight: 12,
    borderRadius: 8,
    backgroundColor: tavioColors.Dim50Mono650,
  },
  noticeText: { ...tavioTypography.BodyR14, flex: 1, color: tavioColors.Mono300 },
});
