import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LottiePlayer, type Frames, type LottiePlayerHandle } from '@/design-system/animations';
import { assets } from '@/design-system/assets';

/** Two ways in which the light passes. */
const SECTIONS: readonly [Frames, Frames] = [
  [0, 32],
  [35, 60],
];
const getDelay = () => 1000 + Math.random() * 9000;

/** A light that passes over a card every few seconds, on each card at another moment. */
export function CardSheen() {
  const player = useRef<LottiePlayerHandle>(null);
  // Sixteen players made at once would hold up the page, so each is made for its first light.
  const [first, setFirst] = useState<Frames>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const waitAndShine = () => {
      timer = setTimeout(() => {
        const section = SECTIONS[Math.random() < 0.5 ? 0 : 1];
        if (player.current) player.current.play(section);
        else setFirst(section);
        waitAndShine();
      }, getDelay());
    };
    waitAndShine();
    return () => clearTimeout(timer);
  }, []);

  if (!first) return null;
  return (
    <LottiePlayer
      ref={player}
      source={assets.ANIM_SPIN_CARD_SHINE}
      frames={first}
      loop={false}
      style={styles.light}
    />
  );
}

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
