/*
 * Joins a top button and its modal under one provider, and fills the modal with a row for each
 * like it is given. The list and the "new" mark belong to the parent. This component reads both,
 * and reports a press by logging it and clearing the mark. With an empty list the button is still
 * drawn and the modal holds only its title.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ProfileImage } from '@/design-system/components/images';
import { HeartFilledIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SendLogEvent } from '../chat';
import type { ArtistLike } from './ArtistLike';
import { LiveSessionModalContent } from './LiveSessionModalContent';
import { LiveSessionModalTitle } from './LiveSessionModalTitle';
import { LiveSessionTopModal } from './LiveSessionTopModal';
import { TopButton } from './TopButton';
import { useMemberAsSubject } from './useMemberAsSubject';

interface LiveSessionArtistLikeButtonProps {
  /**
   * Likes must be appended, never inserted or removed in the middle: rows are keyed by position,
   * and React would otherwise match a row to a different like.
   */
  artistLikeList: ArtistLike[];
  memberName?: string;
  sendLogEvent: SendLogEvent;
  /**
   * Held by the parent. Here it is only ever cleared, so whoever adds a like has to set it.
   */
  isNew: boolean;
  setIsNew: (isNew: boolean) => void;
}

/** Opens the list of the viewer's messages that the member has liked. */
export function LiveSessionArtistLikeButton({
  artistLikeList,
  memberName,
  sendLogEvent,
  isNew,
  setIsNew,
}: LiveSessionArtistLikeButtonProps) {
  const { t } = useTranslation();
  const artist = useMemberAsSubject(memberName);

  // Logs the press and clears the mark. Opening the modal isn't done in this handler.
  const press = () => {
    sendLogEvent('CLICK_ARTISTS_LIVE_LIKE');
    setIsNew(false);
  };
  // One text serves as both the button's label and the modal's heading, so the two can't differ.
  const title = t('LIVE_SESSION_LIKE_TITLE', { artist });
  return (
    <LiveSessionTopModal.Provider>
      <TopButton Icon={HeartFilledIcon} label={title} isNew={isNew} onPress={press} />
      <LiveSessionTopModal.Modal>
        <LiveSessionModalTitle
          Icon={HeartFilledIcon}
          iconColor={tavioColors.Red500}
          title={title}
        />
        <LiveSessionModalContent>
          {artistLikeList.map((like, index) => (
            // A message may be liked twice, and the list only grows at its end.
            <LikedMessage key={index} like={like} />
          ))}
        </LiveSessionModalContent>
      </LiveSessionTopModal.Modal>
    </LiveSessionTopModal.Provider>
  );
}

/**
 * The picture may be undefined and is handed on as it is, which leaves that case to ProfileImage.
 */
const LikedMessage = ({ like: { profileImage, nickname, text } }: { like: ArtistLike }) => (
  <View style={styles.row}>
    <ProfileImage url={profileImage} size={28} />
    <View style={styles.texts}>
      <Text style={styles.name}>{nickname}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

/**
 * The texts take the width left beside the 28-point picture, so a long message wraps inside the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1 },
  name: { ...tavioTypography.CaptionSB12, color: tavioColors.Mono0 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono0 },
});
