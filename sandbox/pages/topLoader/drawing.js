// Draws the card in its holder, alike on the stage and in the picture that the fan keeps.

/** The holder's measures; everything on it is placed in them. */
export const HOLDER = { width: 160, height: 248 };
const CARD = [12, 24, 136, 210];

const aspectOf = ({ image }) => image.naturalWidth / image.naturalHeight;

/** Half the width and height of an ornament. */
export const halfOf = (ornament) => [(ornament.size * aspectOf(ornament)) / 2, ornament.size / 2];

function withShadow(context, blur, draw) {
  // Shadows don't grow with what casts them.
  const scale = context.getTransform().d;
  context.save();
  context.shadowColor = '#0006';
  context.shadowBlur = blur * scale;
  context.shadowOffsetY = (blur / 3) * scale;
  draw();
  context.restore();
}

/** What the app prints along the right edge of the cards of some artists. */
function drawNumber(context, { artist, collectionNo, vosselNo, textColor }) {
  if (artist.category !== 'A') return;
  const [left, top, width] = CARD;
  const scale = width / 300;
  const parts = [
    ['bold 15px Number', collectionNo],
    ['16px Serial', `#${String(vosselNo).padStart(6, '0')}`],
  ];
  const lengths = parts.map(([font, text]) => {
    context.font = font;
    return context.measureText(text).width;
  });
  context.save();
  context.translate(left + 284 * scale, top + 231 * scale);
  context.rotate(Math.PI / 2);
  context.scale(scale, scale);
  context.translate(-(lengths[0] + 4 + lengths[1]) / 2, 0);
  context.fillStyle = textColor;
  context.textBaseline = 'middle';
  parts.forEach(([font, text], at) => {
    context.font = font;
    context.fillText(text, at * (lengths[0] + 4), 0);
  });
  context.restore();
}

/** Clear holders let no shadow through, so it falls only outside them. */
function drawGround(context) {
  const holder = new Path2D();
  holder.roundRect(0, 0, HOLDER.width, HOLDER.height, 12);
  const around = new Path2D(holder);
  around.rect(-100, -100, HOLDER.width + 200, HOLDER.height + 200);
  context.save();
  context.clip(around, 'evenodd');
  withShadow(context, 16, () => context.fill(holder));
  context.restore();
}

/** The holder's upper left corner lies at the context's origin. */
export function drawDecoration(context, { card, front, frame, ornaments }) {
  drawGround(context);
  withShadow(context, 5, () => context.drawImage(front, ...CARD));
  drawNumber(context, card);
  context.drawImage(frame.image, 0, 0, HOLDER.width, HOLDER.height);
  for (const ornament of ornaments) {
    const [x, y] = halfOf(ornament);
    context.save();
    context.translate(ornament.x, ornament.y);
    context.rotate(ornament.angle);
    withShadow(context, 4, () => context.drawImage(ornament.image, -x, -y, 2 * x, 2 * y));
    context.restore();
  }
}

/** A picture of the decoration on a ground in the card's colours, as a data address. */
export function pictureOf(decoration, { width, height }) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d');
  context.fillStyle = decoration.card.accentColor;
  context.fillRect(0, 0, width, height);
  // Light from the upper left, as on the cards.
  const light = context.createRadialGradient(0, 0, 0, 0, 0, Math.hypot(width, height));
  light.addColorStop(0, '#ffffffcc');
  light.addColorStop(0.5, '#ffffff00');
  light.addColorStop(1, '#1a103066');
  context.fillStyle = light;
  context.fillRect(0, 0, width, height);

  const scale = Math.min((width * 0.72) / HOLDER.width, (height * 0.8) / HOLDER.height);
  context.translate((width - HOLDER.width * scale) / 2, (height - HOLDER.height * scale) / 2);
  context.scale(scale, scale);
  drawDecoration(context, decoration);
  return canvas.toDataURL('image/png');
}
