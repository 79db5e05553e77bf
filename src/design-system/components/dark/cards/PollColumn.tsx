import { StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { Thumbnail } from './Thumbnail';

export const POLL_COLUMN_WIDTH = 104;

export interface PollColumnProps {
  imageUrl: string;
  slotTitle?: string;
  slotChoice?: string;
  mainTitleText?: string;
  subInfoText?: string;
}

/** A picture, and below it what was chosen and what else there is to say. */
export const PollColumn = ({
  imageUrl,
  slotTitle,
  slotChoice,
  mainTitleText,
  subInfoText,
}: PollColumnProps) => (
  <View style={styles.column}>
    <Thumbnail uri={imageUrl} size={POLL_COLUMN_WIDTH} />
    {(slotTitle !== undefined || slotChoice !== undefined) && (
      <View>
        {slotTitle !== undefined && <Text style={styles.slot}>{slotTitle}</Text>}
        {slotChoice !== undefined && <Text style={styles.choice}>{slotChoice}</Text>}
      </View>
    )}
    {!!mainTitleText && <Text style={styles.title}>{mainTitleText}</Text>}
    {!!subInfoText && <Text style={styles.info}>{subInfoText}</Text>}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8, width: POLL_COLUMN_WIDTH },
  slot: { ...typography.subtitle_3, color: colors.mono300 },
  choice: { ...typography.title_5, color: colors.violet300 },
  title: { ...typography.title_4, color: colors.tavioWhite },
  info: { ...typography.paragraph_4, color: colors.violet300 },
});
