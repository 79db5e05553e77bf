import { parseEventLogs, zeroAddress, type Log } from 'viem';
import { SolvaneV1Abi } from '@/wallet/contracts/abi/SolvaneV1';
import { VosselV1Abi } from '@/wallet/contracts/abi/VosselV1';
import { VunoV1Abi } from '@/wallet/contracts/abi/VunoV1';
import type { Address } from './accounts';
import type { RawLog } from './engine';
import type { CardTransfer, TokenTransfer } from './ledger';

interface Readers {
  card(transfer: CardTransfer): void;
  tokens(transfer: TokenTransfer): void;
  vote(hash: `0x${string}`): void;
}

/** Tells what the logs of a transaction mean. */
export function readEvents(rawLogs: RawLog[], { card, tokens, vote }: Readers): void {
  const logs = rawLogs as unknown as Log[];
  const party = (address: string) =>
    address === zeroAddress ? undefined : (address.toLowerCase() as Address);

  for (const { args } of parseEventLogs({ abi: VosselV1Abi, eventName: 'Transfer', logs })) {
    card({ tokenId: Number(args.tokenId), from: party(args.from), to: party(args.to)! });
  }
  for (const { args } of parseEventLogs({ abi: VunoV1Abi, eventName: 'TransferSingle', logs })) {
    tokens({
      vunoTokenId: Number(args.id),
      amount: Number(args.value),
      from: party(args.from),
      to: party(args.to),
    });
  }
  for (const { args } of parseEventLogs({ abi: VunoV1Abi, eventName: 'TransferBatch', logs })) {
    args.ids.forEach((id, index) =>
      tokens({
        vunoTokenId: Number(id),
        amount: Number(args.values[index]),
        from: party(args.from),
        to: party(args.to),
      }),
    );
  }
  for (const { args } of parseEventLogs({ abi: SolvaneV1Abi, eventName: 'Voted', logs })) {
    vote(args.hash);
  }
}
