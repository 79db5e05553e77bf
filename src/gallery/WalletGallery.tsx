import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tavioHttpClient } from '@/core/api';
import { usePostFabricateVote } from '@/container/votes/data/usePostFabricateVote';
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { tavioTypography } from '@/design-system/tokens';
import type { VosselSummariesRes } from '@/domain/cards';
import { useArtistStore } from '@/stores';
import { useAGWClient } from '@/wallet';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { OfArtist } from './OfArtist';

const ARTIST = 'vellora';
const VOTE = { pollId: 7001, choiceId: 70_012, vunoAmount: 25 };
/** A wallet of nobody in particular. */
const RECIPIENT = '0x00000000000000000000000000000000000000aa';

function useCards(): number[] {
  const { data } = useQuery({
    // Whatever changes the fan's cards reads the queries with this word anew.
    queryKey: ['gallery', 'vossel-summaries'],
    queryFn: () =>
      tavioHttpClient<VosselSummariesRes>({
        url: '/bff/v3/vossel-summaries',
        method: 'GET',
        params: { artistId: ARTIST, page: 1, size: 100 },
      }),
  });
  const vossels = data?.data.collections.flatMap((collection) => collection.vossels) ?? [];
  return vossels.map(({ inventory }) => inventory.vosselId).sort((one, other) => one - other);
}

function Holdings() {
  const { currentArtistInfo } = useArtistStore();
  const wallet = useAGWClient();
  const { postFabricateVote } = usePostFabricateVote();
  const cards = useCards();
  const [outcome, setOutcome] = useState('Nothing sent yet');

  const send = async (vosselTokenId: number | undefined) => {
    if (!vosselTokenId) return;
    setOutcome('Sending …');
    await wallet.handleSendVossel({ vosselTokenId, toAddress: RECIPIENT }).then(
      () => setOutcome('Card sent'),
      () => setOutcome('Card not sent'),
    );
  };
  const vote = async () => {
    if (!currentArtistInfo) return;
    setOutcome('Voting …');
    const voteData = await postFabricateVote(VOTE);
    await wallet.handleVoteSolvane({
      vunoTokenId: currentArtistInfo.vunoTokenId,
      vunoAmountToSpend: VOTE.vunoAmount,
      voteData,
      onSuccess: () => setOutcome('Vote sent'),
      onFail: () => setOutcome('Vote failed'),
      onOutcomeUnknown: () => setOutcome('Vote sent, or not'),
    });
  };

  return (
    <View style={styles.column}>
      <Text style={styles.text}>{`Cards: ${cards.length}`}</Text>
      <Text style={styles.text}>
        {`VUNO: ${wallet.isVunoAmountFirstFetchingOrError ? '-' : wallet.vunoAmount}`}
      </Text>
      <SolidButton text="Send the last card" onPress={() => void send(cards.at(-1))} />
      <SolidButton text="Send the welcome card" onPress={() => void send(cards[0])} />
      <SolidButton text={`Vote with ${VOTE.vunoAmount} VUNO`} onPress={() => void vote()} />
      <Text role="status" style={styles.text}>
        {outcome}
      </Text>
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'Wallet',
    Example: () => (
      <AsFan>
        <OfArtist id={ARTIST}>
          <Holdings />
        </OfArtist>
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({ column: { gap: 12 }, text: tavioTypography.BodyM16 });
