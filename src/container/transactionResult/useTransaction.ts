import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetAsyncStorageData, useSetAsyncStorageData } from '@/core/storage';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { MainStackParamList } from '@/navigation/main/params';
import type { TransactionResultParams } from '@/navigation/main/params/votes';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { TransactionResult } from './transactionType';

export type Outcome = Omit<TransactionResultParams, 'txType'>;

interface TransactionOptions<Subject> {
  txType: TransactionResultParams['txType'];
  /** Where it is stored that the fan doesn't want to be asked any more, and with which text. */
  silence: { key: string; text: string };
  /** Never rejects. Without an outcome, nothing was there to be done. */
  transact: (subject: Subject) => Promise<Outcome | undefined>;
  /** The fan sees that it went well. */
  onSuccess?: (subject: Subject) => void;
}

/**
 * What a fan does on the chain: they are asked first, it runs once however often they press, nothing
 * leads away meanwhile, and its result comes up. `TransactionOverlays` draws what this gives.
 */
export function useTransaction<Subject>({
  txType,
  silence,
  transact,
  onSuccess,
}: TransactionOptions<Subject>) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();
  const showToast = useToastStore((toast) => toast.showToast);
  const { data: answer } = useGetAsyncStorageData(silence.key);
  const { mutate: storeAnswer } = useSetAsyncStorageData(silence.key);
  const [subject, setSubject] = useState<Subject>();
  const [isAsking, setIsAsking] = useState(false);

  /** For a fan whom a link has led away for good. */
  const tellInPassing = ({ txResult, title = t('SNACKBAR_FAIL') }: Outcome) => {
    const type = txResult === TransactionResult.SUCCESS ? ToastStatus.SUCCESS : ToastStatus.INFO;
    showToast({ type, message: title });
  };

  const [isRunning, run] = useOneAtATime(async (next: Subject) => {
    const outcome = await transact(next);
    if (!outcome) return;
    await untilHere(() => tellInPassing(outcome));
    navigation.navigate('TransactionResultScreen', { txType, ...outcome });
    if (outcome.txResult === TransactionResult.SUCCESS) onSuccess?.(next);
  });
  useNoBackWhile(isRunning);
  // Before there is a result: a browser may have lost its network by then.
  useEffect(() => void import('./TransactionResultScreen').catch(() => undefined), []);

  return {
    /** What the fan is asked about, or what is on its way. */
    subject,
    isAsking,
    isRunning,
    /** Asks first, unless the fan doesn't want to be asked. */
    begin: (next: Subject) => {
      if (isRunning) return;
      setSubject(next);
      if (answer === silence.text) void run(next);
      else setIsAsking(true);
    },
    cancel: () => setIsAsking(false),
    confirm: (isLastTime: boolean) => {
      if (isLastTime) storeAnswer(silence.text);
      setIsAsking(false);
      if (subject !== undefined) void run(subject);
    },
  };
}
