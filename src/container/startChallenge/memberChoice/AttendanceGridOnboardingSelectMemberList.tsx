/*
 * Draws the members as a row of radio buttons and works out for each whether it can be chosen now.
 * The row is told the position of the chosen member, and a press hands the member to the caller,
 * which owns the selection. A member who can't be chosen is dimmed and, when a date is known,
 * shows the day of opening.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { RowAroundOne } from '@/design-system/components/lists';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToFormattedDate } from '@/utils/time';
import { useNow } from '@/utils/useNow';
import type { AttendanceGridableMember } from './useGetAttendanceGridableMembers';

interface SelectMemberListProps {
  gridableMembers: readonly AttendanceGridableMember[];
  selectedMember?: AttendanceGridableMember;
  onSelectMember: (member: AttendanceGridableMember) => void;
}

/** Members side by side. The chosen one moves to the middle. */
export function AttendanceGridOnboardingSelectMemberList({
  gridableMembers,
  selectedMember,
  onSelectMember,
}: SelectMemberListProps) {
  // The time comes from a hook, so that a member can open while the row is on screen. With a
  // gridActiveAt of 12:00:00 the member is closed at 11:59:59 and open at 12:00:00. Without a
  // date, isGridable decides alone.
  const now = useNow(1000);
  // While nobody is chosen, findIndex gives -1.
  return (
    <RowAroundOne chosen={gridableMembers.findIndex(({ id }) => id === selectedMember?.id)}>
      {gridableMembers.map((member) => (
        <Member
          key={member.id}
          member={member}
          isSelected={member.id === selectedMember?.id}
          isSelectable={
            member.isGridable && !(member.gridActiveAt && Date.parse(member.gridActiveAt) > now)
          }
          onPress={() => onSelectMember(member)}
        />
      ))}
    </RowAroundOne>
  );
}

interface MemberProps {
  member: AttendanceGridableMember;
  isSelected: boolean;
  isSelectable: boolean;
  onPress: () => void;
}

function Member({ member, isSelected, isSelectable, onPress }: MemberProps) {
  const { name, profileImageUrl, gridActiveAt } = member;
  // Being chosen outranks being selectable, so a chosen name keeps the brightest colour even if
  // the member closes.
  const nameColor = isSelected ? 'Mono0' : isSelectable ? 'Mono500' : 'Mono700';
  // The photo has an empty label because the button already carries the name.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={name}
      disabled={!isSelectable}
      onPress={onPress}
      style={[styles.member, !isSelected && styles.small]}
    >
      <View style={[styles.photo, isSelected && styles.selectedPhoto]}>
        <Picture source={profileImageUrl} accessibilityLabel="" style={StyleSheet.absoluteFill} />
        {!isSelectable && (
          <View style={styles.dim}>
            {gridActiveAt && (
              <>
                <Text style={styles.date}>
                  {convertISO8601ToFormattedDate(gridActiveAt, 'M/d')}
                </Text>
                <Text style={styles.open}>Open</Text>
              </>
            )}
          </View>
        )}
      </View>
      <Text style={[styles.name, { color: tavioColors[nameColor] }]}>{name}</Text>
    </Pressable>
  );
}

/**
 * The scale changes the drawing but not the layout: an unchosen photo looks 54 wide instead of 60,
 * and its neighbours don't shift when the choice changes.
 */
const styles = StyleSheet.create({
  member: { alignItems: 'center', gap: 8, minWidth: 80 },
  small: { transform: [{ scale: 0.9 }] },
  photo: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
    borderRadius: 30,
  },
  selectedPhoto: { borderWidth: 2, borderColor: tavioColors.Violet500 },
  dim: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Dim70Mono800,
  },
  date: { ...tavioTypography.CaptionM12, color: tavioColors.Mono400 },
  open: { ...tavioTypography.CaptionM8, color: tavioColors.Mono400 },
  name: { ...tavioTypography.CaptionM12, textAlign: 'center' },
});
