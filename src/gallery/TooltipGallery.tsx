import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { useButtonLayout } from '@/design-system/hooks/useButtonLayout';
import { InfoIcon } from '@/design-system/icons';
import { Tooltip } from '@/design-system/overlays/tooltip';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const DESCRIPTION = 'Keep the cards that you like most at the top of your collection.';

interface Texts {
  title?: ReactNode;
  description: ReactNode;
  isCloseButtonVisible?: boolean;
}

function OnScreen(props: Texts) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View style={styles.row}>
      <TextButton text="Open" onPress={() => setIsVisible(true)} />
      <Tooltip
        isScreen
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        TooltipIcon={InfoIcon}
        {...props}
      />
    </View>
  );
}

function AtButton(props: Texts & { maxWidth?: number }) {
  const [button, buttonLayout, measure] = useButtonLayout();
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View style={[styles.row, styles.end]}>
      <View ref={button}>
        <TextButton text="Open" onPress={() => measure(() => setIsVisible(true))} />
      </View>
      <Tooltip
        placement="bottom"
        alignment="end"
        buttonLayout={buttonLayout}
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        {...props}
      />
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'On the screen',
    Example: () => <OnScreen title="Bookmark" description={DESCRIPTION} />,
  },
  {
    title: 'On the screen, with a close cross',
    Example: () => <OnScreen title="Bookmark" description={DESCRIPTION} isCloseButtonVisible />,
  },
  {
    title: 'On the screen, description alone',
    Example: () => (
      <OnScreen
        description={
          <Text style={styles.own}>
            An element that <Text style={styles.strong}>the caller</Text> draws
          </Text>
        }
      />
    ),
  },
  { title: 'At a button', Example: () => <AtButton description={DESCRIPTION} maxWidth={220} /> },
  { title: 'At a button, short', Example: () => <AtButton title="24" description="VUNO" /> },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  end: { justifyContent: 'flex-end' },
  own: tavioTypography.CaptionR12,
  strong: { color: tavioColors.Violet300 },
});
