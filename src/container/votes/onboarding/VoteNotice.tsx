/*
 * Draws a centred column with a title, a description and one button, which the closed, cancel and
 * error notices fill with their own words. It keeps no state and leads nowhere by itself: a press
 * goes to the caller.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { TavioCTA } from '@/design-system/components';
import { colors, typography } from '@/design-system/tokens';

interface VoteNoticeProps {
  /**
   * Hidden from screen readers by its empty alt text, so the title and description must say
   * everything.
   */
  picture?: ImageSourcePropType;
  /**
   * Comes translated, as do the other texts.
   */
  title: string;
  description: string;
  buttonText: string;
  /** White all over, not only its outline. */
  isButtonFilled?: boolean;
  onPress: () => void;
  /** Another way on, below the button. */
  children?: ReactNode;
}

/** Says in the middle of a page why a vote doesn't go on. */
export const VoteNotice = ({
  picture,
  title,
  description,
  buttonText,
  isButtonFilled = false,
  onPress,
  children,
}: VoteNoticeProps) => (
  <View style={styles.notice}>
    {picture !== undefined && <Image source={picture} alt="" style={styles.picture} />}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
    <TavioCTA
      buttonText={buttonText}
      buttonStyle={[styles.button, isButtonFilled && styles.filledButton]}
      buttonTextStyle={isButtonFilled && styles.filledButtonText}
      onPress={onPress}
    />
    {children}
  </View>
);

/**
 * The notice grows to fill its parent, and so is centred only where that has height to spare. The
 * filled style must come after the plain one in the button's list, as the later background wins
 * over the transparent one.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  picture: { width: 59, height: 59, marginBottom: 24 },
  title: { ...typography.title_2, color: colors.tavioWhite, textAlign: 'center' },
  description: {
    ...typography.paragraph_2,
    marginTop: 12,
    marginBottom: 36,
    color: colors.mono300,
    textAlign: 'center',
  },
  button: {
    width: 160,
    borderWidth: 1,
    borderColor: colors.tavioWhite,
    backgroundColor: 'transparent',
  },
  filledButton: { backgroundColor: colors.tavioWhite },
  filledButtonText: { color: colors.mono900 },
});
