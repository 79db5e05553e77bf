import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useCurrentArtistId } from '@/data';
import { refreshSpinTickets } from '@/data/spin';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { timeLeftTexts } from '@/utils/time';
import { useNow } from '@/utils/useNow';

interface SpinTicketTimerProps {
  /** None when the fan holds as many tickets as they can. */
  nextTicketReceiveAt?: string | null;
}

/** How long it takes until the next free ticket arrives. */
export const SpinTicketTimer = ({ nextTicketReceiveAt }: SpinTicketTimerProps) => (
  <View style={styles.row}>
    <Image source={assets.IMAGE_SPIN_TICKET} alt="" style={styles.ticket} />
    {nextTicketReceiveAt ? (
      <TimeLeft until={nextTicketReceiveAt} />
    ) : (
      <Text style={styles.time}>Max</Text>
    )}
  </View>
);

function TimeLeft({ until }: { until: string }) {
  const artistId = useCurrentArtistId();
  const now = useNow(1000);
  const seconds = Math.max(0, Math.floor((Date.parse(until) - now) / 1000));

  // The ticket is due. The server may take a few seconds to say so, and an answer longer than one.
  useEffect(() => {
    if (seconds === 0) void refreshSpinTickets(artistId, { cancelRefetch: false });
  }, [seconds, now, artistId]);

  return (
    <Text role="timer" style={styles.time}>
      {timeLeftTexts(seconds).join(':')}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ticket: { width: 16, height: 16 },
  time: {
    ...tavioTypography.CaptionM12,
    color: tavioColors.Violet300,
    fontVariant: ['tabular-nums'],
  },
});
