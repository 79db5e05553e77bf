/*
 * Draws a picture, a title and perhaps a description where a list has nothing to show.
 * EmptyMimoras is the bare block, EmptyMimorasPage puts it in a scroll view that can be pulled to
 * refresh, and MimoraMainEmptyPlaceholder is that page with the text for today.
 */
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { assets } from '@/design-system/assets';
import { PullToRefresh } from '@/design-system/components/refresh';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface EmptyMimorasProps {
  picture?: ImageSourcePropType;
  title?: string;
  /**
   * Has no default, unlike the picture and the title: if it is left out, only those two are drawn.
   */
  description?: string;
}

/** Stands in the place of posts where there are none. */
export function EmptyMimoras({
  picture = assets.IMAGE_MIMORA_EMPTY,
  title,
  description,
}: EmptyMimorasProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Image source={picture} alt="" style={styles.picture} />
      <Text style={styles.title}>{title ?? t('MIMORA_MAIN_EMPTY_TITLE')}</Text>
      {description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

interface RefreshableProps {
  /**
   * Held by the caller, which has to set it back to false for the spinner to go away.
   */
  isRefreshing: boolean;
  onPullToRefresh: () => void;
}

/** A page without posts, which can be pulled to look for some. */
export const EmptyMimorasPage = ({
  isRefreshing,
  onPullToRefresh,
  ...empty
}: EmptyMimorasProps & RefreshableProps) => (
  <ScrollView
    refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onPullToRefresh} />}
    contentContainerStyle={styles.page}
  >
    <EmptyMimoras {...empty} />
  </ScrollView>
);

/** The page while nobody has posted anything today. */
export function MimoraMainEmptyPlaceholder(props: RefreshableProps) {
  const { t } = useTranslation();
  // Picture and title aren't passed on, so the defaults of EmptyMimoras apply.
  return <EmptyMimorasPage {...props} description={t('MIMORA_MAIN_EMPTY_DESC')} />;
}

/**
 * Growing lets the page's content fill the whole scroll view, so the block can stand in its
 * middle. On a screen too small for it, the content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  picture: { width: 80, height: 80, marginBottom: 8 },
  title: { ...tavioTypography.TitleSB18, color: tavioColors.Mono300, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono500, textAlign: 'center' },
});
