import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useSuspenseQuery } from '@tanstack/react-query';
import { Suspense } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import {
  ErrorOccurredContent,
  InlineErrorOccurredView,
  withErrorBoundary,
  withSuspenseFallback,
} from '@/design-system/components/failure';
import { tavioTypography } from '@/design-system/tokens';
import { getArtist, getArtistListResToArtist } from '@/domain/artist';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { SmallPhone } from './SmallPhone';

/** Shows data that a test can make the server refuse. */
function Artists({ heading }: { heading: string }) {
  const { data: artists } = useSuspenseQuery({
    queryKey: ['gallery', heading],
    queryFn: async () =>
      getArtistListResToArtist((await getArtist().artistControllerGetArtistList()).data),
  });
  return <Text style={styles.text}>{`${heading}: ${artists.map(({ id }) => id).join(', ')}`}</Text>;
}

const TabBody = withSuspenseFallback(Artists, undefined, { isTabScreen: true });
const Page = withSuspenseFallback(() => <Artists heading="Page" />);
const PageOfAFlow = withErrorBoundary(
  () => (
    <Suspense>
      <Artists heading="Page of a flow" />
    </Suspense>
  ),
  { isNavigateToRootOnBackClick: true },
);

const leadsTo = (...routes: string[]) =>
  function Screen() {
    const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
    return (
      <View>
        {routes.map((route) => (
          <TextButton key={route} text={`To ${route}`} onPress={() => navigate(route)} />
        ))}
      </View>
    );
  };

export const examples: Example[] = [
  {
    title: 'Block',
    Example: () => (
      <View style={styles.block}>
        <ErrorOccurredContent onRefresh={() => {}} />
      </View>
    ),
  },
  {
    title: 'Inline, without a button',
    Example: () => (
      <InlineErrorOccurredView
        loadedFailedTitle="There's a problem for a while"
        loadedFailedDescription={'Check your internet connection\nand try again.'}
      />
    ),
  },
  {
    title: 'Tab',
    Example: () => (
      <AsFan>
        <View style={styles.block}>
          <TabBody heading="Tab" />
        </View>
      </AsFan>
    ),
  },
  {
    title: 'Pages',
    Example: () => (
      <AsFan>
        <SmallPhone
          height={560}
          screens={{
            Tabs: leadsTo('Second'),
            Second: leadsTo('Page', 'PageOfAFlow'),
            Page,
            PageOfAFlow,
          }}
        />
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  block: { height: 400 },
  text: { ...tavioTypography.BodyM14, padding: 16 },
});
