import type { CSSProperties } from 'react';
import { generateQRCodeAsString } from '@/utils/qrCodeUtils';

/** Something with a QR code on its back. */
export interface Printed {
  /** What the code says. */
  text: string;
  /** A slip of paper has nothing but the code. */
  kind: 'card' | 'album' | 'slip';
  name?: string;
  /** Of a card the back, of an album the cover. */
  picture?: string;
}

interface PrintedThingProps {
  thing: Printed;
  width: number;
  /** With its code in the middle of what the camera sees. */
  isHeld?: boolean;
  onPress: () => void;
}

/** Where the code is, in parts of the width and the height. */
const CODE = { x: 0.62, y: 0.705, side: 0.3 };
const HEIGHT = 17 / 11;

const part = (share: number) => `${share * 100}%`;

const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
/** An album's back is its cover, out of focus and in the dark. */
const backOfAlbum = (width: number): CSSProperties => ({
  ...filling,
  filter: `blur(${width / 40}px) brightness(0.65)`,
  scale: 1.2,
});

const code: CSSProperties = {
  position: 'absolute',
  left: part(CODE.x - CODE.side / 2),
  top: part(CODE.y - CODE.side / 2 / HEIGHT),
  width: part(CODE.side),
  aspectRatio: 1,
  boxSizing: 'border-box',
  padding: '2%',
  borderRadius: '6%',
  background: 'white',
};

const addressOf = (text: string) =>
  `data:image/svg+xml,${encodeURIComponent(generateQRCodeAsString(text, 'svg'))}`;

function rise(element: HTMLElement | null) {
  element?.animate([{ translate: '0 60%', scale: 0.3 }, {}], { duration: 250, easing: 'ease-out' });
}

export function PrintedThing({ thing, width, isHeld, onPress }: PrintedThingProps) {
  const height = width * HEIGHT;
  const atHand: CSSProperties = {
    position: 'absolute',
    left: `calc(50% - ${width * CODE.x}px)`,
    top: `calc(50% - ${height * CODE.y}px)`,
  };
  return (
    <button
      ref={isHeld ? rise : undefined}
      aria-label={[thing.name ?? thing.text, isHeld && '(held up)'].filter(Boolean).join(' ')}
      onClick={onPress}
      style={{
        position: 'relative',
        flex: 'none',
        overflow: 'hidden',
        width,
        height,
        padding: 0,
        border: 0,
        borderRadius: width / 18,
        background: thing.picture ? 'none' : '#f4f1ea',
        cursor: 'pointer',
        ...(isHeld && atHand),
      }}
    >
      {thing.picture && (
        <img
          src={thing.picture}
          alt=""
          style={thing.kind === 'album' ? backOfAlbum(width) : filling}
        />
      )}
      <img src={addressOf(thing.text)} alt="" style={code} />
    </button>
  );
}
