/*
 * Draws one broadcast of the list as a pressable card, with a tag for its state above the title.
 */
import { StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/container/notices';
import { Tag } from '@/design-system/components/tag';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { isOpenForApplications } from '@/domain/formEvents';

interface OfflineEventListItemProps {
  title: string;
  status: string;
  onPress: () => void;
}

export function OfflineEventListItem({ title, status, onPress }: OfflineEventListItemProps) {
  // The check needs only the status, so it is wrapped in an object. The form screen asks the same
  // function, so tag and screen agree for the same status.
  const isOpen = isOpenForApplications({ status });
  return (
    <PressableCard onPress={onPress}>
      <Tag
        size="H24"
        color={isOpen ? 'Violet' : 'Mono600'}
        text={isOpen ? '참여 신청 오픈' : '참여자 발표 완료'}
        containerStyle={styles.tag}
      />
      <Text style={styles.title}>{title}</Text>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start' },
  title: { ...tavioTypography.BodyM16, marginTop: 8, color: tavioColors.Mono200 },
});
