import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { InfoIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { LinkButton } from '../buttons/LinkButton';

interface DisclaimerProps {
  /** An item with `onPress` is a link. */
  content: readonly { text: string; onPress?: () => void }[];
  isTitleVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function DisclaimerTitle() {
  const { t } = useTranslation();
  return (
    <View style={styles.titleRow}>
      <InfoIcon width={16} height={16} color={tavioColors.Mono400} />
      <Text style={styles.title}>{t('PLEASE_NOTE')}</Text>
    </View>
  );
}

/** The small print of a page. */
export function Disclaimer({ content, isTitleVisible = true, containerStyle }: DisclaimerProps) {
  return (
    <View style={[styles.block, containerStyle]}>
      {isTitleVisible && <DisclaimerTitle />}
      <View role="list" style={styles.list}>
        {content.map(({ text, onPress }, index) => (
          <View key={index} role="listitem" style={styles.row}>
            <View style={styles.dotBox}>
              <View style={styles.dot} />
            </View>
            {onPress ? (
              <LinkButton
                text={text}
                size="R12"
                color="Blue"
                onPress={() => onPress()}
                containerStyle={styles.link}
              />
            ) : (
              <Text style={styles.text}>{text}</Text>
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  list: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  dotBox: { width: 12, height: 20, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 2.25, height: 2.25, borderRadius: 1.125, backgroundColor: tavioColors.Mono500 },
  /** The link's own padding would push its text out of line with the plain items. */
  link: { flexShrink: 1, marginLeft: -4, marginVertical: -2 },
  text: { ...tavioTypography.CaptionR12, flex: 1, color: tavioColors.Mono500 },
});
