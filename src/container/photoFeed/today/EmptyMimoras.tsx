import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { PullToRefresh } from '@/design-system/components/refresh';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Stands in the place of posts where there are none. */
export function EmptyMimoras({ description }: { description?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Image source={assets.IMAGE_MIMORA_EMPTY} alt="" style={styles.picture} />
      <Text style={styles.title}>{t('MIMORA_MAIN_EMPTY_TITLE')}</Text>
      {description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

interface MimoraMainEmptyPlaceholderProps {
  isRefreshing: boolean;
  onPullToRefresh: () => void;
}

/** The page while nobody has posted anything today. */
export function MimoraMainEmptyPlaceholder({
  isRefreshing,
  onPullToRefresh,
}: MimoraMainEmptyPlaceholderProps) {
  const { t } = useTranslation();
  return (
    <ScrollView
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onPullToRefresh} />}
      contentContainerStyle={styles.page}
    >
      <EmptyMimoras description={t('MIMORA_MAIN_EMPTY_DESC')} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  picture: { width: 80, height: 80, marginBottom: 8 },
  title: { ...tavioTypography.TitleSB18, color: tavioColors.Mono300, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono500, textAlign: 'center' },
});
