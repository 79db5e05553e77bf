import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ChevronRightIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { HorizontalSpacer } from '../spacers';

interface BannerButtonProps {
  title?: string;
  description?: string;
  onPress?: (event: GestureResponderEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** An element at the left. */
  ImageComponent?: ReactNode;
  /** An element after the title. */
  BadgeComponent?: ReactNode;
  /** An element inside the description's text, after it. */
  DescriptionComponent?: ReactNode;
  /** Puts the description above the title. */
  textReverse?: boolean;
}

/** A card-like row that leads elsewhere. */
export function BannerButton({
  title,
  description,
  onPress,
  containerStyle,
  ImageComponent,
  BadgeComponent,
  DescriptionComponent,
  textReverse = false,
}: BannerButtonProps) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.banner, containerStyle]}>
      {ImageComponent && (
        <>
          {ImageComponent}
          <HorizontalSpacer size={16} />
        </>
      )}
      <View style={[styles.texts, textReverse && styles.reversed]}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          {BadgeComponent}
        </View>
        <Text style={styles.description}>
          {description}
          {DescriptionComponent}
        </Text>
      </View>
      <HorizontalSpacer size={12} />
      <ChevronRightIcon color={tavioColors.Mono400} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingVertical: 11,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  texts: { flex: 1, gap: 2 },
  reversed: { flexDirection: 'column-reverse' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...tavioTypography.BodyM16, flexShrink: 1 },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
});
