/*
 * Draws the last step of the download: the album, the fan's nickname over a success text, and a
 * button that ends the flow. It logs its appearance and otherwise changes nothing, as the parent
 * decides where the button leads.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { SolidButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { tavioColors, typography } from '@/design-system/tokens';
import { MelodexTitle } from './MelodexTitle';
import type { StepProps } from './stepProps';

interface MelodexDownloadCompleteViewProps extends StepProps {
  nickname: string;
  /**
   * The way out of this step, during which the download screen blocks going back.
   */
  onFinish: () => void;
}

/** The album is the fan's, and all its tracks are on the device. */
export function MelodexDownloadCompleteView({
  melodex,
  nickname,
  logMelodexEvent,
  onFinish,
}: MelodexDownloadCompleteViewProps) {
  const { t } = useTranslation();
  // The download screen makes a new logMelodexEvent on each render. An effect event calls the
  // latest one without being a dependency, so the effect below runs on mounting and not with each
  // render.
  const logView = useEffectEvent(() =>
    logMelodexEvent(ANALYTICS_EVENT_KEY.VIEW_MELODEX_REGISTER_SUCCESS),
  );
  useEffect(() => logView(), []);

  // The footer is outside the scroll view, so the button stays in reach when long texts or large
  // type make the content scroll.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MelodexTitle {...melodex} />
        <View style={styles.side}>
          <Picture
            source={melodex.image.albumThumbnail}
            accessibilityLabel=""
            style={styles.cover}
          />
        </View>
        <View style={styles.texts}>
          <Text style={[typography.title_2, styles.nickname]}>{nickname}</Text>
          <Text style={[typography.title_2, styles.title]}>{t('MELODEX_DOWNLOAD_SUCCESS')}</Text>
        </View>
        <Text style={[typography.paragraph_2, styles.description]}>
          {t('MELODEX_DOWNLOAD_SUCCESS_DESC')}
        </Text>
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton text={t('MELODEX_DOWNLOAD_SUCCESS_CTA')} onPress={onFinish} />
      </View>
    </>
  );
}

/**
 * The cover fills what the side margins leave, up to 302. A width of 360 gives 360 - 2 * 64 = 232,
 * and the limit is reached at 430.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  side: { alignItems: 'center', marginHorizontal: 64 },
  cover: {
    width: '100%',
    maxWidth: 302,
    aspectRatio: 1,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    borderRadius: 12,
  },
  texts: { gap: 4, marginTop: 56, marginHorizontal: 16 },
  nickname: { color: tavioColors.Violet300, textAlign: 'center' },
  title: { color: tavioColors.Mono0, textAlign: 'center' },
  description: {
    marginTop: 12,
    // On narrow phones its lines need nearly all the width.
    marginHorizontal: 4,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
