import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  loadTransactionResultScreen,
  TransactionResult,
  TransactionType,
} from '@/container/transactionResult';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ASYNC_STORAGE_KEY, useGetAsyncStorageData, useSetAsyncStorageData } from '@/core/storage';
import { refreshCardSummaries } from '@/data/cards';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { cardProperties, type Vossel } from '@/domain/cards';
import type { Me } from '@/domain/user';
import type { MainStackParamList } from '@/navigation/main/params';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useAGWClient } from '@/wallet';

const { SendAcknowledgementShow } = ASYNC_STORAGE_KEY;
/** Stored by fans who don't want to be asked before each card. Any other text means that they are. */
const DO_NOT_ASK = 'no';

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
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();
  const { handleSendVossel } = useAGWClient();
  const { data: acknowledgement } = useGetAsyncStorageData(SendAcknowledgementShow);
  const { mutate: acknowledge } = useSetAsyncStorageData(SendAcknowledgementShow);
  const [parcel, setParcel] = useState<Parcel>();
  const [isAsking, setIsAsking] = useState(false);

  const resultOf = async ({ vossel, recipient }: Parcel) => {
    try {
      await handleSendVossel({ vosselTokenId: vossel.tokenId, toAddress: recipient.address });
    } catch (error) {
      onFail?.(error);
      // The card may have left all the same, now or from another device.
      refreshCardSummaries();
      return { txResult: TransactionResult.FAIL };
    }
    const number = `${vossel.member} ${vossel.collectionNo}`;
    return {
      txResult: TransactionResult.SUCCESS,
      title: t('VOSSEL_SEND_DONE_TITLE', { name: recipient.nickname }),
      description: isCardNamed ? t('VOSSEL_SEND_DONE_DESC', { number }) : undefined,
    };
  };

  const [isSending, send] = useOneAtATime(async (sent: Parcel) => {
    if (!sent.vossel.tokenId || !sent.recipient.address) return;
    const result = await resultOf(sent);
    await untilHere();
    navigation.navigate('TransactionResultScreen', { txType: TransactionType.VOSSEL, ...result });
    if (result.txResult === TransactionResult.FAIL) return;
    const event = { ...properties, ...cardProperties(sent.vossel) };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SEND_COMPLETE, event);
  });
  useNoBackWhile(isSending);
  useEffect(() => void loadTransactionResultScreen().catch(() => undefined), []);

  return {
    parcel,
    isAsking,
    isSending,
    /** Asks first, unless the fan doesn't want to be asked. */
    begin: (next: Parcel) => {
      if (isSending) return;
      setParcel(next);
      if (acknowledgement === DO_NOT_ASK) void send(next);
      else setIsAsking(true);
    },
    cancel: () => setIsAsking(false),
    confirm: (isLastTime: boolean) => {
      if (isLastTime) acknowledge(DO_NOT_ASK);
      setIsAsking(false);
      if (parcel) void send(parcel);
    },
  };
}
