import { useTranslation } from 'react-i18next';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { Dialog } from '@/design-system/overlays/dialog';
import { EventMintByQRCodeModal } from './EventMintByQRCodeModal';
import { useEventMintByQRCodeSSE } from './useEventMintByQRCodeSSE';

interface EventRewardsProps {
  canReceive: boolean;
  /** Of a card or badge. */
  maxWidth: number;
}

/** Shows over the page what a booth has just given to the fan. */
export function EventRewards({ canReceive, maxWidth }: EventRewardsProps) {
  const { t } = useTranslation();
  const { reward, index, hasNext, onNext } = useEventMintByQRCodeSSE({ enabled: canReceive });
  // A link may have led the fan to another page. The show begins once they are back.
  const isInFront = useIsInFront();
  if (!reward || !isInFront) return null;

  const buttonText = t(hasNext ? 'NEXT' : 'CLOSE');
  return reward.kind ? (
    <EventMintByQRCodeModal
      nowShowEventReward={reward}
      index={index}
      buttonText={buttonText}
      onClose={onNext}
      maxWidth={maxWidth}
    />
  ) : (
    <Dialog
      key={index}
      title={reward.title}
      buttonVariant="single"
      buttonText={buttonText}
      onPress={onNext}
    />
  );
}
