// The stage, on which ornaments are moved, turned, resized and taken off.

import { drawDecoration, halfOf, HOLDER } from './drawing.js';

/** From the top of the page to the holder. */
const TOP = 114;
const HANDLE = 11;
/** A finger hits what is this near. */
const REACH = 20;
const SIZES = [18, 150];

/** A corner of an ornament on the holder, such as [1, 1] for the lower right one. */
function corner(ornament, [right, down]) {
  const [x, y] = halfOf(ornament);
  const cos = Math.cos(ornament.angle);
  const sin = Math.sin(ornament.angle);
  return [
    ornament.x + right * x * cos - down * y * sin,
    ornament.y + right * x * sin + down * y * cos,
  ];
}
const REMOVE = [-1, -1];
const RESIZE = [1, 1];

const isNear = ([x, y], [otherX, otherY], reach = REACH) =>
  Math.hypot(x - otherX, y - otherY) < reach;

function isOn(ornament, [x, y]) {
  const [dx, dy] = [x - ornament.x, y - ornament.y];
  const cos = Math.cos(ornament.angle);
  const sin = Math.sin(ornament.angle);
  const [halfX, halfY] = halfOf(ornament);
  return Math.abs(dx * cos + dy * sin) < halfX + 4 && Math.abs(dy * cos - dx * sin) < halfY + 4;
}

function drawHandle(context, [x, y], sign) {
  context.beginPath();
  context.arc(x, y, HANDLE, 0, 2 * Math.PI);
  context.fillStyle = '#fbfbfb';
  context.fill();
  context.strokeStyle = '#4b20bf';
  context.lineWidth = 1.8;
  context.stroke(new Path2D(`M${x} ${y}${sign}`));
}

function drawChoice(context, ornament) {
  const corners = [REMOVE, [1, -1], RESIZE, [-1, 1]].map((which) => corner(ornament, which));
  context.beginPath();
  corners.forEach(([x, y]) => context.lineTo(x, y));
  context.closePath();
  context.strokeStyle = '#b49dff';
  context.lineWidth = 1.5;
  context.stroke();
  drawHandle(context, corners[0], 'm-3.5 -3.500l7 7m0 -7l-7 7');
  drawHandle(context, corners[2], 'm-4 -4l8 8m0 -5v5h-5m-3 -3v-5h5');
}

/** Shows the decoration, and lets fingers at its ornaments. Gives the function that draws it anew. */
export function openStage(canvas, decoration) {
  let grip;

  const draw = () => {
    const { clientWidth: width, clientHeight: height } = canvas;
    Object.assign(canvas, { width: width * devicePixelRatio, height: height * devicePixelRatio });
    const context = canvas.getContext('2d');
    context.scale(devicePixelRatio, devicePixelRatio);
    context.translate((width - HOLDER.width) / 2, TOP);
    drawDecoration(context, decoration);
    if (decoration.chosen) drawChoice(context, decoration.chosen);
  };

  const placeOf = ({ offsetX, offsetY }) => [
    offsetX - (canvas.clientWidth - HOLDER.width) / 2,
    offsetY - TOP,
  ];

  canvas.onpointerdown = (event) => {
    const place = placeOf(event);
    const { chosen, ornaments } = decoration;
    if (chosen && isNear(place, corner(chosen, RESIZE))) {
      grip = { resize: true };
    } else if (chosen && isNear(place, corner(chosen, REMOVE))) {
      ornaments.splice(ornaments.indexOf(chosen), 1);
      decoration.chosen = undefined;
    } else {
      const touched = ornaments.findLast((ornament) => isOn(ornament, place));
      decoration.chosen = touched;
      if (touched) {
        grip = { x: touched.x - place[0], y: touched.y - place[1] };
        ornaments.push(...ornaments.splice(ornaments.indexOf(touched), 1));
      }
    }
    if (grip) canvas.setPointerCapture(event.pointerId);
    draw();
  };

  canvas.onpointermove = (event) => {
    const { chosen } = decoration;
    if (!grip || !chosen) return;
    const [x, y] = placeOf(event);
    if (grip.resize) {
      const [halfX, halfY] = halfOf(chosen);
      const reach = Math.hypot(x - chosen.x, y - chosen.y) / Math.hypot(halfX, halfY);
      chosen.size = Math.min(Math.max(chosen.size * reach, SIZES[0]), SIZES[1]);
      chosen.angle = Math.atan2(y - chosen.y, x - chosen.x) - Math.atan2(halfY, halfX);
    } else {
      chosen.x = Math.min(Math.max(x + grip.x, -20), HOLDER.width + 20);
      chosen.y = Math.min(Math.max(y + grip.y, -20), HOLDER.height + 20);
    }
    draw();
  };

  canvas.onpointerup = canvas.onpointercancel = () => {
    grip = undefined;
  };
  window.addEventListener('resize', draw);
  return draw;
}
