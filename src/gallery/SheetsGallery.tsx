import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { TextField } from '@/design-system/components/input/TextField';
import {
  BottomSheet,
  DownloadMediaOptionBottomSheet,
  useBottomSheet,
  type BottomSheetProps,
} from '@/design-system/overlays/sheet';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

/** A screen with a sheet, and what the sheet has told the screen. */
function Owner(props: Omit<BottomSheetProps, 'isVisible'>) {
  const [calls, setCalls] = useState<string[]>([]);
  const told = (call: string) => setCalls((before) => [...before, call]);
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onClose: () => told('closed'),
  });
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <SolidButton text="Open" color="Secondary" size="H44" onPress={openBottomSheet} />
      </View>
      <Text role="status" style={styles.calls}>
        {calls.join(', ')}
      </Text>
      <BottomSheet
        {...props}
        isVisible={isBottomSheetVisible}
        close={closeBottomSheet}
        onCTAClick={() => {
          told('done');
          closeBottomSheet();
        }}
        secondaryButtonClick={() => told('second')}
      />
    </View>
  );
}

const Rows = ({ count }: { count: number }) => (
  <View style={styles.column}>
    {Array.from({ length: count }, (_, index) => (
      <Text key={index} style={styles.listed}>
        {`Season ${index + 1}`}
      </Text>
    ))}
  </View>
);

function Form() {
  const [name, setName] = useState('');
  return <TextField value={name} onChangeText={setName} placeholder="Nickname" />;
}

function MediaSave() {
  const [saved, setSaved] = useState('');
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({});
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <SolidButton text="Save" color="Secondary" size="H44" onPress={openBottomSheet} />
      </View>
      <Text role="status" style={styles.calls}>
        {saved}
      </Text>
      <DownloadMediaOptionBottomSheet
        isVisible={isBottomSheetVisible}
        close={closeBottomSheet}
        onDownloadCurrent={() => setSaved('one')}
        onDownloadAll={() => setSaved('all')}
      />
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'Short',
    Example: () => (
      <Owner title="Season" ctaText="Apply" secondaryButtonText="Clear">
        <Rows count={3} />
      </Owner>
    ),
  },
  {
    title: 'Long',
    Example: () => (
      <Owner
        title="Season"
        HeaderComponent={<Text style={styles.header}>Cards of the chosen seasons are shown.</Text>}
        FixedContent={<Text style={styles.header}>3 chosen</Text>}
        ctaText="Apply"
      >
        <Rows count={30} />
      </Owner>
    ),
  },
  {
    title: 'Of a fixed height',
    Example: () => (
      <Owner bottomSheetHeight={500} isScrollView={false} ctaText="Apply" ctaDisabled>
        <Rows count={2} />
      </Owner>
    ),
  },
  {
    title: 'Form',
    Example: () => (
      <Owner title="What shall we call you?" ctaText="Save">
        <Form />
      </Owner>
    ),
  },
  { title: 'Save media', Example: MediaSave },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { gap: 12 },
  calls: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
  header: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, paddingHorizontal: 24 },
  listed: { ...tavioTypography.BodyM16, paddingVertical: 8 },
});
