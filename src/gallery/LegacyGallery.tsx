import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  ButtonSegmented,
  DefaultImageTitleCard,
  ModalButtonFooter,
  OneButtonFooter,
  TavioCTA,
  TavioOneButtonModal,
  TavioTwoButtonModal,
} from '@/design-system/components';
import { TextButton } from '@/design-system/components/buttons';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { colors, typography } from '@/design-system/tokens';
import type { Example } from './example';

function Presses({ children }: { children: (onPress: () => void) => ReactNode }) {
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.column}>
      {children(() => setPresses((count) => count + 1))}
      <Text style={typography.paragraph_2}>{`Presses: ${presses}`}</Text>
    </View>
  );
}

function Modal({ children }: { children: (close: () => void) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.row}>
      <TextButton text="Open" onPress={() => setIsOpen(true)} />
      {isOpen && <OverlayPortal>{children(() => setIsOpen(false))}</OverlayPortal>}
    </View>
  );
}

const body = () => (
  <View style={styles.body}>
    <Text style={typography.title_2}>Thanks for following</Text>
    <Text style={[typography.paragraph_2, styles.note]}>Check out your welcome card!</Text>
  </View>
);

function Segments() {
  const [selected, setSelected] = useState(0);
  return (
    <ButtonSegmented
      tabTitleList={['Ongoing', 'Upcoming', 'Past']}
      selectedTabIdx={selected}
      setSelectedTabIdx={setSelected}
    />
  );
}

const ARTISTS = {
  Lumen: '/assets/member-vellora-mireth.webp',
  'Northern Lights Orchestra': undefined,
};

function Artists({ type }: { type: 'select' | 'follow' }) {
  const [chosen, setChosen] = useState('Lumen');
  return (
    <View>
      {Object.entries(ARTISTS).map(([name, picture]) => (
        <DefaultImageTitleCard
          key={name}
          type={type}
          artistName={name}
          imageSrc={picture}
          isSelected={name === chosen}
          isFollowing={name === chosen}
          onPress={() => setChosen(name)}
        />
      ))}
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'Call to action',
    Example: () => (
      <Presses>
        {(onPress) => (
          <>
            <TavioCTA buttonText="Next" onPress={onPress} />
            <TavioCTA buttonText="Next" onPress={onPress} disabled />
          </>
        )}
      </Presses>
    ),
  },
  {
    title: 'Footer button',
    Example: () => (
      <Presses>
        {(onPress) => (
          <>
            <OneButtonFooter buttonText="Confirm" onPress={onPress} containerStyle={styles.fit} />
            <OneButtonFooter
              buttonText="Later"
              onPress={onPress}
              buttonWidth={200}
              buttonColor="transparent"
              buttonTextColor={colors.violet300}
              borderColor={colors.violet300}
              containerStyle={styles.fit}
            />
          </>
        )}
      </Presses>
    ),
  },
  {
    title: 'Modal footer buttons',
    Example: () => (
      <Presses>
        {(onPress) => (
          <View style={styles.row}>
            <ModalButtonFooter buttonText="Confirm" onPress={onPress} />
            <ModalButtonFooter
              buttonText="Confirm"
              buttonColor={colors.mono750}
              onPress={onPress}
            />
          </View>
        )}
      </Presses>
    ),
  },
  { title: 'Artist to select', Example: () => <Artists type="select" /> },
  { title: 'Artist to follow', Example: () => <Artists type="follow" /> },
  {
    title: 'Modal with one button',
    Example: () => (
      <Modal>
        {(close) => (
          <TavioOneButtonModal
            content={body}
            footerButtonText="Confirm"
            onFooterbButtonPress={close}
            playLottie
          />
        )}
      </Modal>
    ),
  },
  {
    title: 'Modal with two buttons',
    Example: () => (
      <Modal>
        {(close) => (
          <TavioTwoButtonModal
            content={body}
            footerLeftButton={{ buttonText: 'Cancel', onPress: close }}
            footerRightButton={{
              buttonText: 'Unfollow',
              buttonTextColor: colors.violet300,
              onPress: close,
            }}
          />
        )}
      </Modal>
    ),
  },
  { title: 'Segments', Example: Segments },
];

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row' },
  fit: { width: '100%' },
  body: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingBottom: 32 },
  note: { color: colors.mono300 },
});
