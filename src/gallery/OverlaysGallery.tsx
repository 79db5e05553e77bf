import { useState, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { PureLoading, TavioLoading, type LoadingProps } from '@/design-system/overlays/loading';
import { colors, tavioTypography } from '@/design-system/tokens';
import { ToastStatus, useInAppNotificationStore, useSharedUIStore, useToastStore } from '@/stores';
import type { Example } from './example';

function Opener({ text = 'Open', onPress }: { text?: string; onPress: () => void }) {
  return (
    <View style={styles.row}>
      <SolidButton text={text} color="Secondary" size="H44" onPress={onPress} />
    </View>
  );
}

/** Blocks the screen for a while, as a screen does that waits for its server. */
function Blocking({ lastsFor, ...props }: LoadingProps & { lastsFor: number }) {
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View>
      <Opener
        onPress={() => {
          setIsLoading(true);
          setTimeout(() => setIsLoading(false), lastsFor);
        }}
      />
      {isLoading && <TavioLoading {...props} />}
    </View>
  );
}

function Choice({ isLightMode }: { isLightMode?: boolean }) {
  const { setBottomSheetState } = useSharedUIStore();
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.sheetContent}>
      <Text style={[tavioTypography.TitleSB20, isLightMode && { color: colors.mono900 }]}>
        Sort your cards
      </Text>
      <View style={styles.row}>
        <SolidButton
          text={presses ? `Newest first, ${presses}` : 'Newest first'}
          color="Secondary"
          onPress={() => setPresses(presses + 1)}
        />
      </View>
      <View style={styles.row}>
        <SolidButton text="Done" onPress={() => setBottomSheetState(false)} />
      </View>
    </View>
  );
}

function AppSheet({ content, isLightMode }: { content: ReactElement; isLightMode?: boolean }) {
  const ui = useSharedUIStore();
  const [closed, setClosed] = useState(0);
  return (
    <Opener
      text={closed ? `Closed ${closed}` : undefined}
      onPress={() => {
        ui.setBottomSheetContent(content);
        ui.setBottomSheetStyleProps({
          isLightMode,
          onBottomSheetClose: () => setClosed((times) => times + 1),
        });
        ui.setBottomSheetState(true);
      }}
    />
  );
}

function Toasts() {
  const { showToast, onClose } = useToastStore();
  const show = (type: ToastStatus, message: string, persist?: boolean) => () =>
    showToast({ type, message, persist });
  return (
    <View style={styles.buttons}>
      <Opener
        text="Success"
        onPress={show(ToastStatus.SUCCESS, 'The card is in your collection')}
      />
      <Opener
        text="Info"
        onPress={show(
          ToastStatus.INFO,
          'This vote has ended while you were choosing. Its result will be here in a few minutes.',
        )}
      />
      <Opener text="Persistent" onPress={show(ToastStatus.INFO, 'The connection is lost', true)} />
      <Opener text="Take it down" onPress={onClose} />
    </View>
  );
}

function BottomToast() {
  const { setBottomToastContent, setBottomToastState } = useSharedUIStore();
  return (
    <Opener
      onPress={() => {
        setBottomToastContent(
          <Text style={tavioTypography.BodyM14}>Press back again to leave</Text>,
        );
        setBottomToastState(true);
      }}
    />
  );
}

function Push({ title, body }: { title: string; body: string }) {
  const [opened, setOpened] = useState(0);
  return (
    <Opener
      text={opened ? `${title}, opened` : title}
      onPress={() =>
        useInAppNotificationStore.setState({
          inAppNotification: {
            id: `${title}-${body}`,
            title,
            body,
            onPress: () => {
              setOpened(opened + 1);
              useInAppNotificationStore.getState().clearInAppNotification();
            },
          },
        })
      }
    />
  );
}

export const examples: Example[] = [
  { title: 'Loading for 3 seconds', Example: () => <Blocking lastsFor={3000} /> },
  { title: 'Loading for 400 ms', Example: () => <Blocking lastsFor={400} /> },
  {
    title: 'Loading in place',
    Example: () => (
      <View style={styles.inPlace}>
        <PureLoading isDelay={false} lottieStyle={{ width: 80, height: 80 }} />
      </View>
    ),
  },
  { title: 'App-wide sheet', Example: () => <AppSheet content={<Choice />} /> },
  {
    title: 'App-wide sheet, light',
    Example: () => <AppSheet content={<Choice isLightMode />} isLightMode />,
  },
  { title: 'Toast', Example: Toasts },
  { title: 'Bottom toast', Example: BottomToast },
  {
    title: 'Push in the foreground',
    Example: () => (
      <View style={styles.buttons}>
        <Push title="Aria is live" body="Come in and say hello. The chat is open for members." />
        <Push title="New vote" body="Which song opens the tour?" />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  buttons: { gap: 8 },
  sheetContent: { gap: 12, paddingHorizontal: 24, paddingBottom: 16 },
  inPlace: { height: 160 },
});
