/*
 * Draws one card that the fan owns, with its actions. DetailScreen puts up the backdrop,
 * CardDetail holds the loading view until the card query has an outcome, and Detail then takes the
 * card by token id and hands the same object to the hooks for pinning, pairing and sending. Those
 * hooks give back flags and press handlers, which go down to the card, the button row, the tooltip
 * and the loading layer. Whether the band is worn is the one state kept here. A card that shows as
 * pinned also sets off the attendance mission.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ownedCardQuery, useGetVosselOwnedByMeByTokenId } from '@/data/cards';
import { isGridableClassVossel, isPremiumClass } from '@/design-system/cards';
import { TavioLoading } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { Section, withSuspenseFallback } from '@/design-system/components/failure';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { PinIcon, SendIcon } from '@/design-system/icons';
import { Tooltip } from '@/design-system/overlays/tooltip';
import { cardProperties } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { VosselActionButtons } from './actions/VosselActionButtons';
import { DetailBackdrop, DetailContent } from './DetailBackdrop';
import { DetailPremiumVunoInfo } from './DetailPremiumVunoInfo';
import { DetailSuspenseFallback } from './DetailSuspenseFallback';
import { DetailVossel } from './DetailVossel';
import { CollectDetailGridProgressButton } from './grid/CollectDetailGridProgressButton';
import { useVosselLenticular } from './lenticular/useVosselLenticular';
import { useVosselPin } from './pin/useVosselPin';
import { useVosselSend } from './send/useVosselSend';
import { useLeaveDetail } from './useLeaveDetail';

/** One card of the fan's own, large, with what can be done with it. */
function Detail({ navigation, route }: MainScreenProps<'Detail'>) {
  // All params but tokenId go on as one object to the attendance mission hook, so a param added to
  // this route reaches that hook too.
  const { tokenId, ...mission } = route.params;
  const { t } = useTranslation();
  const { vosselData: vossel, refetchVossel } = useGetVosselOwnedByMeByTokenId(tokenId);
  const logType = mission.challengeId ? 'start' : undefined;
  const pin = useVosselPin({ vossel, refetchVossel, logType });
  const lenticular = useVosselLenticular({ vossel, refetchVossel });
  const { onPressSendButton } = useVosselSend(vossel);
  const { completeAttendanceMission, isCompleteLoading } = useCompleteAttendanceMission(mission);
  const [isBandActive, setIsBandActive] = useState(false);
  const leave = useLeaveDetail(navigation);

  useEffect(() => {
    // Skipped while there is no card. The effect depends on the object, so a different object for
    // the same card logs the view again.
    if (vossel) logEvent(ANALYTICS_EVENT_KEY.VIEW_VOSSEL_DETAIL, cardProperties(vossel));
  }, [vossel]);

  // An effect event sees the newest completeAttendanceMission without being a dependency. The
  // effect below therefore runs again when the pinned flag changes, not whenever the hook returns
  // a new function.
  const completeMission = useEffectEvent(completeAttendanceMission);
  useEffect(() => {
    // Runs on the first draw as well, so a card that was pinned before counts like one pinned now.
    if (pin.isPinnedVossel) void completeMission();
  }, [pin.isPinnedVossel]);

  const switchBand = () => {
    // The status logged is the one after the press: with the band on, a press logs 'off' and then
    // sets false.
    const status = isBandActive ? 'off' : 'on';
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BAND, { status, from: 'vossel_detail' });
    setIsBandActive(!isBandActive);
  };

  // A missing count is taken as 1. From 2 copies on, the pin tooltip stays hidden and the pin
  // button is left out unless coach marks are shown.
  const isVosselDuplicated = (vossel?.count ?? 1) > 1;
  // A link may have opened the card of another artist than the selected one.
  const artist = vossel?.artist;
  // A missing mintedAt becomes NaN, getDate then gives NaN, and NaN > 0 is false, so the monthly
  // line is left out instead of showing a broken day. The day is counted in the phone's time zone.
  const mintedOn = new Date(vossel?.mintedAt ?? NaN).getDate();
  // Being a const, this check also narrows types: where isPremium holds, vossel and artist are
  // known to exist, which lets the JSX read vunoAmount and name without further checks.
  const isPremium =
    vossel && artist?.category === TavioArtistCategory.A && isPremiumClass(vossel.class);

  return (
    <DetailContent>
      <AppBar
        variant={AppBarVariant.BACK_TEXT_BUTTON}
        onLeftClick={() => void leave()}
        // The key does without what the button may ask.
        onBackKey={navigation.goBack}
        TextButton={
          <TextButton
            text={t('VOSSEL_FRONT_CTA')}
            size="SB16"
            color="Secondary"
            LeftIcon={SendIcon}
            onPress={onPressSendButton}
          />
        }
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.above} />
        {isPremium && mintedOn > 0 && (
          <>
            <DetailPremiumVunoInfo
              date={mintedOn}
              vunoAmount={vossel.vunoAmount}
              artistId={artist.name}
            />
            <VerticalSpacer size={16} />
          </>
        )}
        {vossel && (
          <DetailVossel
            vossel={vossel}
            vosselToOverlay={lenticular.vosselToOverlay}
            isBandActive={isBandActive}
          />
        )}
        <VerticalSpacer size={40} />
        <VosselActionButtons
          isVosselDuplicated={isVosselDuplicated}
          isPinedVossel={pin.isPinnedVossel}
          onPressPinIcon={pin.onPressPinIcon}
          isLenticular={lenticular.vosselToOverlay !== null}
          onPressLenticularIcon={() => void lenticular.onPressLenticularIcon()}
          hasBand={artist?.category === TavioArtistCategory.B}
          isBandActive={isBandActive}
          onBandButtonClick={switchBand}
        />
        <View style={styles.below} />
        {isGridableClassVossel(vossel) && vossel && (
          <View style={styles.grid}>
            <Section>
              <CollectDetailGridProgressButton
                tokenId={vossel.tokenId}
                memberName={vossel.member}
              />
            </Section>
          </View>
        )}
      </ScrollView>
      <Tooltip
        isScreen
        isCloseButtonVisible
        isVisible={pin.isPinTooltipVisible && !isVosselDuplicated}
        onClose={pin.onClosePinTooltip}
        TooltipIcon={PinIcon}
        title={t('COLLECT_BOOKMARK_TOOLTIP_TITLE')}
        description={t('COLLECT_BOOKMARK_TOOLTIP_DESC')}
      />
      {(lenticular.isPendingDeleteLenticular || isCompleteLoading) && (
        <TavioLoading isDelay={false} />
      )}
    </DetailContent>
  );
}

/**
 * Waits for the card before it is drawn. Once a component has suspended, React would keep the loading view
 * for at least 300 ms, however quickly the card is there.
 */
function CardDetail(props: MainScreenProps<'Detail'>) {
  // isPending also turns false when the request fails, so Detail can be mounted without a card.
  // That is why it reads vossel with optional chaining throughout.
  const { isPending } = useQuery(ownedCardQuery(props.route.params.tokenId));
  return isPending ? <DetailSuspenseFallback /> : <Detail {...props} />;
}

/**
 * Wrapped once at module level. Wrapping during a render would make a new component type each
 * time, and React would mount the whole screen anew.
 */
const Content = withSuspenseFallback(CardDetail, DetailSuspenseFallback);

/** The backdrop stays while the card comes in. */
export default function DetailScreen(props: MainScreenProps<'Detail'>) {
  return (
    <DetailBackdrop>
      <Content {...props} />
    </DetailBackdrop>
  );
}

/**
 * The spacers share the height left over in the ratio 3 to 4, which puts the card a little above
 * the middle: with 70 points to spare, 30 go above and 40 below. When the content is taller than
 * the screen they shrink to nothing and the page scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  above: { flexGrow: 3 },
  below: { flexGrow: 4 },
  grid: { minHeight: 50, marginBottom: 16 },
});
