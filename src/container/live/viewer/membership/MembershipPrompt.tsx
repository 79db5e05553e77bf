/*
 * Joins the imitation input and the membership dialog over one shared state. A press on the input
 * opens the dialog, its close button shuts it, and both go through the `membership` object that
 * the caller got from its hook. Both parts receive the same fading props, so they come and go
 * together with the pause overlay.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { FadingProps } from '../../chat';
import { DisconnectedMembershipMessageInputContainer } from './DisconnectedMembershipMessageInputContainer';
import { LiveSessionMembershipDialog } from './LiveSessionMembershipDialog';
import type { useLiveSessionMembershipDialog } from './useLiveSessionMembershipDialog';

interface MembershipPromptProps {
  membership: ReturnType<typeof useLiveSessionMembershipDialog>;
  pauseOverlayPointerEvents: FadingProps;
}

/** Lies in the chat's place for whoever hasn't joined the member's channel. */
export const MembershipPrompt = ({
  membership,
  pauseOverlayPointerEvents,
}: MembershipPromptProps) => (
  <View style={styles.area}>
    <DisconnectedMembershipMessageInputContainer
      openLiveSessionMembershipDialog={membership.openLiveSessionMembershipDialog}
      pauseOverlayPointerEvents={pauseOverlayPointerEvents}
    />
    <Animated.View
      {...pauseOverlayPointerEvents}
      style={[StyleSheet.absoluteFill, pauseOverlayPointerEvents.style]}
    >
      {membership.isLiveSessionMembershipDialogOpen && (
        <LiveSessionMembershipDialog
          buttonInfo={membership.dialogButtonInfo}
          onClose={membership.closeLiveSessionMembershipDialog}
        />
      )}
    </Animated.View>
  </View>
);

/**
 * `flex: 1` fills the parent, which therefore needs a height of its own. `box-none` leaves taps on
 * the empty area to whatever lies behind the prompt.
 */
const styles = StyleSheet.create({ area: { flex: 1, pointerEvents: 'box-none' } });
