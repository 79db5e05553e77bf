/*
 * Lays out the row of switches below the card: pin, lenticular and band. State and handlers come
 * from Detail by props, so nothing is stored here. Whether coach marks are shown is the exception,
 * being read from the route's own params. The pin and band buttons depend on conditions, while the
 * lenticular button is there for every card.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CoachMarks } from '@/design-system/components/coachMarks';
import {
  BandIcon,
  BandOnIcon,
  LenticularIcon,
  LenticularOnIcon,
  PinIcon,
  PinnedIcon,
} from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { VosselActionButton } from './VosselActionButton';

interface VosselActionButtonsProps {
  /** The fan has several copies of the card. They are pinned from their list. */
  isVosselDuplicated: boolean;
  isPinedVossel: boolean;
  onPressPinIcon: () => void;
  /**
   * True while the card has a partner to overlay. The button then shows as on.
   */
  isLenticular: boolean;
  onPressLenticularIcon: () => void;
  /** The card can wear its member's band. */
  hasBand: boolean;
  /**
   * Held by Detail, which gives the same value to the card, so button and card change together.
   */
  isBandActive: boolean;
  onBandButtonClick: () => void;
}

/** What can be done with the card, right below it. */
export function VosselActionButtons(props: VosselActionButtonsProps) {
  const { t } = useTranslation();
  // The params are those of the Detail route, so the row has to be rendered inside that screen.
  const { isShowCoachMarks } = useRoute<RouteProp<MainStackParamList, 'Detail'>>().params;
  // Coach marks win over the rule for duplicates: a card with 3 copies normally has no pin button,
  // but with coach marks it gets one, since the bubble would otherwise point at nothing.
  return (
    <View style={styles.row}>
      {(!props.isVosselDuplicated || isShowCoachMarks) && (
        <View>
          <VosselActionButton
            aria-label={t('BOOKMARK_VOSSEL')}
            isApplyed={props.isPinedVossel}
            ApplyedIcon={PinnedIcon}
            UnapplyedIcon={PinIcon}
            onPress={props.onPressPinIcon}
          />
          {isShowCoachMarks && (
            <CoachMarks
              text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_4_COACH_MARK')}
              icon={<PinIcon width={20} color={tavioColors.Violet700} />}
              bubblePosition="top"
              tailPosition="center"
              style={styles.overButton}
            />
          )}
        </View>
      )}
      <VosselActionButton
        aria-label={t('COLLECT_FAB_LENTICULAR')}
        isApplyed={props.isLenticular}
        ApplyedIcon={LenticularOnIcon}
        UnapplyedIcon={LenticularIcon}
        onPress={props.onPressLenticularIcon}
      />
      {props.hasBand && (
        <VosselActionButton
          aria-label={t('VOSSEL_NUMBER_ENABLE')}
          isApplyed={props.isBandActive}
          ApplyedIcon={BandOnIcon}
          UnapplyedIcon={BandIcon}
          onPress={props.onBandButtonClick}
        />
      )}
    </View>
  );
}

/**
 * The left offset of 22 is half the 44 point width of the button and has to change along with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 36 },
  overButton: { top: -2, left: 22 },
});
