/*
 * Starts downloading an album's tracks as soon as it appears, and shows how much is saved. The
 * list of tracks comes from a suspending query, so it is at hand before the download begins.
 * Progress flows from downloadMelodex into the state, and success moves the flow on to its last
 * step.
 */
import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DownloadStep } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { tavioColors, typography } from '@/design-system/tokens';
import { downloadMelodex } from '../data/downloadMelodex';
import { useGetMelodexTracks } from '../data/useGetMelodexTracks';
import { MelodexTitle } from './MelodexTitle';
import type { SetStep, StepProps } from './stepProps';
import { TurningRecord } from './TurningRecord';

interface MelodexDownloadProgressViewProps extends StepProps {
  setStep: SetStep;
}

/** Downloads the tracks that this device lacks. A failure brings up the page's failure view. */
export function MelodexDownloadProgressView({
  melodex,
  logMelodexEvent,
  setStep,
}: MelodexDownloadProgressViewProps) {
  const { t } = useTranslation();
  const { albumId } = melodex;
  const { MelodexTracks: albumTracks } = useGetMelodexTracks({ albumHid: albumId });
  // A fraction from 0 to 1. A view that joins a running download is told at once how far that has
  // come.
  const [savedPart, setSavedPart] = useState(0);

  const { mutate: handleSaveMelodexTrack } = useMutation({
    mutationFn: async () => {
      const isSaved = await downloadMelodex({ albumTracks, albumId, onProgress: setSavedPart });
      // False stands for an album without tracks; files that were already there count as saved.
      // Throwing treats it like a failed download.
      if (!isSaved) throw new Error('Failed to save Melodex track');
    },
    throwOnError: true,
  });
  const begin = useEffectEvent(() => {
    logMelodexEvent(ANALYTICS_EVENT_KEY.VIEW_MELODEX_ONGOING_REGISTER);
    // A callback given to mutate is skipped once the view is unmounted, unlike one given to
    // useMutation. The download goes on, but a view that is gone doesn't change the step.
    handleSaveMelodexTrack(undefined, {
      onSuccess: () => setStep(DownloadStep.DOWNLOAD_COMPLETE),
    });
  });
  // A retry mounts the view anew and so begins again, yet files that are already on the device are
  // skipped.
  useEffect(() => begin(), []);

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <MelodexTitle {...melodex} />
      <View style={styles.record}>
        <TurningRecord cover={melodex.image.albumThumbnail} />
      </View>
      <View style={styles.texts}>
        <Text style={[typography.title_2, styles.text]}>
          {t('MELODEX_DOWNLOAD_PROGRESS_TITLE')}
        </Text>
        <Text style={[typography.title_2, styles.text, styles.part]}>
          {t('MELODEX_DOWNLOAD_PROGRESS_SUFFIX', { n: Math.round(savedPart * 100) })}
        </Text>
      </View>
    </ScrollView>
  );
}

/**
 * Digits of equal width keep the centred line from shifting as the number changes.
 */
const styles = StyleSheet.create({
  record: { marginHorizontal: 64 },
  texts: { gap: 8, marginTop: 52, marginHorizontal: 16, marginBottom: 24 },
  text: { color: tavioColors.Mono0, textAlign: 'center' },
  part: { color: tavioColors.Violet300, fontVariant: ['tabular-nums'] },
});
