import { VosselNonTransferableReason, type VosselEntity } from '@/domain/cards';

/** What the fan has to undo before a card can be sent. */
export const SnackBarCase = {
  sendPinVossel_failed: 'pinned',
  shouldDeactivateVisualEffectToTransfer: 'paired',
} as const;

/** The text for each refusal. */
export const SNACKBAR_MESSAGES = {
  [SnackBarCase.sendPinVossel_failed]: 'COLLECT_SEND_FAILED_BOOKMARK',
  [SnackBarCase.shouldDeactivateVisualEffectToTransfer]: 'COLLECT_SEND_FAILED_LENTICULAR',
  [VosselNonTransferableReason.CHALLENGE_REWARD]: 'VOSSEL_SEND_FAILED_CHALLENGE_REWARD',
  [VosselNonTransferableReason.MINT_PENDING]: 'VOSSEL_SEND_FAILED_MINT_PENDING',
  [VosselNonTransferableReason.USED_FOR_GRID]: 'VOSSEL_SEND_FAILED_USED_FOR_GRID',
  [VosselNonTransferableReason.WELCOME_VOSSEL]: 'VOSSEL_SEND_FAILED_WELCOME_VOSSEL',
} as const;

/** Why a card can't be sent, or nothing when it can. */
export function checkVosselTransferable({
  isPined,
  lenticularPairTokenId,
  nonTransferableReason,
}: Pick<VosselEntity, 'isPined' | 'lenticularPairTokenId' | 'nonTransferableReason'>):
  keyof typeof SNACKBAR_MESSAGES | undefined {
  if (isPined) return SnackBarCase.sendPinVossel_failed;
  if (lenticularPairTokenId) return SnackBarCase.shouldDeactivateVisualEffectToTransfer;
  return nonTransferableReason;
}
