import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon, type IconProps } from '../../icons';
import { tavioTypography } from '../../tokens';
import { TextButton } from '../buttons/TextButton';

interface SectionTitleProps {
  title: string;
  /** The text of its button. Without one there is no button. */
  description?: string;
  onPress?: () => void;
  RightIcon?: ComponentType<IconProps>;
}

/** The heading of a profile's section, with what leads on from it. */
export function SectionTitle({
  title,
  description,
  onPress,
  RightIcon = ChevronRightIcon,
}: SectionTitleProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {description ? (
        <TextButton
          text={description}
          color="Assistive"
          size="M14"
          RightIcon={RightIcon}
          onPress={onPress}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingLeft: 16,
    paddingRight: 10,
  },
  title: { ...tavioTypography.TitleSB18, flex: 1 },
});
