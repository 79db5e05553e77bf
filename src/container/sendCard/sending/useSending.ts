import { useTranslation } from 'react-i18next';
import {
  TransactionResult,
  TransactionType,
  useTransaction,
  type Outcome,
} from '@/container/transactionResult';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { refreshCardSummaries } from '@/data/cards';
import { cardProperties, type Vossel } from '@/domain/cards';
import type { Me } from '@/domain/user';
import { TransactionOutcomeUnknownError, useAGWClient } from '@/wallet';

/** Any other text means that the fan is asked before each card. */
const silence = { key: ASYNC_STORAGE_KEY.SendAcknowledgementShow, text: 'no' };

/** A card on its way to somebody. */
export interface Parcel {
  vossel: Pick<
    Vossel,
    | 'tokenId'
    | 'member'
    | 'collectionNo'
    | 'class'
    | 'season'
    | 'thumbnailImage'
    | 'textColor'
    | 'bandImageUrl'
    | 'artist'
  >;
  recipient: Pick<Me, 'nickname' | 'address'> & Partial<Pick<Me, 'profile'>>;
}

interface SendingOptions {
  /** Whether the result names the card. */
  isCardNamed?: boolean;
  /** Added to the event of a sent card. */
  properties?: object;
  onFail?: (error: unknown) => void;
}

/** Sends a card once the fan is sure, and shows how it went. `SendingOverlays` draws what it gives. */
export function useSending({ isCardNamed = false, properties, onFail }: SendingOptions) {
  const { t } = useTranslation();
  const { handleSendVossel } = useAGWClient();

  const send = async ({ vossel, recipient }: Parcel): Promise<Outcome | undefined> => {
    if (!vossel.tokenId || !recipient.address) return undefined;
    try {
      await handleSendVossel({ vosselTokenId: vossel.tokenId, toAddress: recipient.address });
    } catch (error) {
      onFail?.(error);
      // The card may have left all the same, now or from another device.
      refreshCardSummaries();
      return error instanceof TransactionOutcomeUnknownError
        ? { txResult: TransactionResult.UNKNOWN, title: t('SOLVANE_RESULT_TIMEOUT_TITLE') }
        : { txResult: TransactionResult.FAIL };
    }
    const number = `${vossel.member} ${vossel.collectionNo}`;
    return {
      txResult: TransactionResult.SUCCESS,
      title: t('VOSSEL_SEND_DONE_TITLE', { name: recipient.nickname }),
      description: isCardNamed ? t('VOSSEL_SEND_DONE_DESC', { number }) : undefined,
    };
  };

  return useTransaction({
    txType: TransactionType.VOSSEL,
    silence,
    transact: send,
    onSuccess: ({ vossel }) =>
      logEvent(ANALYTICS_EVENT_KEY.VIEW_SEND_COMPLETE, {
        ...properties,
        ...cardProperties(vossel),
      }),
  });
}
