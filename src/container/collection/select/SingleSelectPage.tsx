import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { cardProperties, type VosselCollection } from '@/domain/cards';
import { CollectionSelectPage, type CollectionSelectPageProps } from './CollectionSelectPage';

interface SingleSelectPageProps extends Omit<CollectionSelectPageProps, 'onBack' | 'footer'> {
  from: string;
  /** The card becomes the second one of a pair. */
  isNext?: boolean;
  /** A fan who comes back finds the collection marked that they pressed last. */
  isLastMarked?: boolean;
  /** Asked at each press, which does nothing without a yes. */
  mayChoose?: () => Promise<boolean>;
}

/** Where the fan chooses one card for another feature. */
export function SingleSelectPage({
  from,
  isNext = false,
  isLastMarked = false,
  mayChoose,
  onPressVossel,
  ...page
}: SingleSelectPageProps) {
  const ifStillHere = useIfStillHere();
  const [last, setLast] = useState<VosselCollection>();

  const choice = isNext ? 'NEXT_VOSSEL_SELECT' : 'SINGLE_VOSSEL_SELECT';
  const logView = useEffectEvent(() => logEvent(ANALYTICS_EVENT_KEY[`VIEW_${choice}`], { from }));
  useEffect(() => logView(), []);

  const choose = (collection: VosselCollection) => {
    onPressVossel(collection);
    setLast(collection);
    const isduplicate = collection.vosselCount > 1;
    const properties = { from, ...cardProperties(collection), isduplicate };
    logEvent(ANALYTICS_EVENT_KEY[`CLICK_${choice}`], properties);
  };

  return (
    <CollectionSelectPage
      selectedVossel={isLastMarked ? last : undefined}
      {...page}
      from={from}
      onBack={() => logEvent(ANALYTICS_EVENT_KEY[`CLICK_${choice}_BACK`], { from })}
      onPressVossel={async (collection) => {
        if (!mayChoose || (await mayChoose())) ifStillHere(() => choose(collection));
      }}
    />
  );
}
