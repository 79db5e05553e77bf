/*
 * Draws one notice as a pressable card: the picture at the back, a gradient over its lower half,
 * and the words with the card's place on top. The item and its place come from the carousel, and
 * nothing is kept here. A press is logged and then handed to the platform's links.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { NoticeItem } from '@/domain/newsSections';
import { links } from '@/platform/links';

interface MainNoticeItemComponentProps {
  item: NoticeItem;
  /** Its place among the cards, from 0. */
  index: number;
  sectionLength: number;
}

/** A picture with a few words, and how many more there are. */
export function MainNoticeItemComponent({
  item: { id, label, url, imageUrl, body },
  index,
  sectionLength,
}: MainNoticeItemComponentProps) {
  const { t } = useTranslation();

  // The click is logged first, so it counts even when the link can't be opened. The press handler
  // doesn't wait for the promise, so the rejection has to be caught here; it ends in the log and
  // the card stays as it was.
  const open = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BANNER, { banner_id: id, type: label });
    links.open(url).catch((error: unknown) => AppLogger.error('cannot open', error));
  };

  // Later siblings are painted over earlier ones, so picture, gradient and row must stay in this
  // order. A label such as "event" is looked up as MAIN_NOTICE_LABEL_EVENT and shown as it came if
  // there is no translation. The index counts from 0, so index 0 of 5 reads "1 / 5".
  return (
    <Pressable role="link" onPress={open} style={styles.card}>
      <Picture source={imageUrl} alt="" transition={150} style={styles.picture} />
      <LinearGradient colors={['#00000000', '#00000080']} style={styles.shade} />
      <View style={styles.row}>
        <View style={styles.words}>
          {label ? (
            <Text style={styles.label}>
              {t(`MAIN_NOTICE_LABEL_${String(label).toUpperCase()}`, { defaultValue: label })}
            </Text>
          ) : null}
          <Text style={tavioTypography.TitleSB18}>{body}</Text>
        </View>
        <Text numberOfLines={1} style={styles.place}>
          {index + 1} / {sectionLength}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The card's side margin of 16 has to equal MARGIN in MainNoticeCarousel, which works out the page
 * height from it; changing one alone distorts the picture's ratio.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono800,
  },
  picture: StyleSheet.absoluteFill,
  shade: { position: 'absolute', top: '50%', bottom: 0, left: 0, right: 0 },
  row: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 24,
    padding: 16,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  label: {
    ...tavioTypography.CaptionM12,
    overflow: 'hidden',
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    borderRadius: 6,
    backgroundColor: tavioColors.Dim70Black,
  },
  place: {
    ...tavioTypography.CaptionM10,
    overflow: 'hidden',
    width: 32,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: tavioColors.Dim50Mono650,
    textAlign: 'center',
  },
});
