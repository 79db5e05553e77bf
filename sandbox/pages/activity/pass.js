const WIDTH = 1080;
const HEIGHT = 1560;
const EDGE = 84;
/** Where the stub can be torn off. */
const SEAM = 1290;

function cutOut(context) {
  const outline = new Path2D();
  outline.roundRect(0, 0, WIDTH, HEIGHT, 56);
  for (const x of [0, WIDTH]) {
    outline.moveTo(x + 34, SEAM);
    outline.arc(x, SEAM, 34, 0, 2 * Math.PI);
  }
  context.clip(outline, 'evenodd');
}

/** Draws the fan's ticket for the evening. */
export function drawPass(canvas, { artist, picture, mark, fan, cards }) {
  const context = canvas.getContext('2d');
  const write = (text, font, x, y, colour = '#fbfbfb') => {
    context.font = `${font} Tavio, sans-serif`;
    context.fillStyle = colour;
    context.fillText(text, x, y, WIDTH - 2 * EDGE);
  };
  cutOut(context);
  context.fillStyle = '#181d21';
  context.fillRect(0, 0, WIDTH, HEIGHT);

  const pictureHeight = (WIDTH / picture.naturalWidth) * picture.naturalHeight;
  context.drawImage(picture, 0, 0, WIDTH, pictureHeight);
  const shade = context.createLinearGradient(0, pictureHeight - 240, 0, pictureHeight);
  shade.addColorStop(0, '#181d2100');
  shade.addColorStop(1, '#181d21');
  context.fillStyle = shade;
  context.fillRect(0, pictureHeight - 240, WIDTH, 241);

  const markHeight = 44;
  const markWidth = (markHeight / mark.naturalHeight) * mark.naturalWidth;
  context.drawImage(mark, EDGE, 726, markWidth, markHeight);
  write(artist.fandomName, '700 124px', EDGE, 900);
  write('Night', '700 124px', EDGE, 1020, artist.colour);
  write(fan.userName, '600 56px', EDGE, 1170);

  context.setLineDash([18, 16]);
  context.lineWidth = 4;
  context.strokeStyle = '#49565e';
  context.beginPath();
  context.moveTo(64, SEAM);
  context.lineTo(WIDTH - 64, SEAM);
  context.stroke();

  write('PASS', '600 34px', EDGE, 1396, '#7c8992');
  write(`No. ${fan.userId}`, '700 56px', EDGE, 1470);
  write('VOSSEL', '600 34px', 640, 1396, '#7c8992');
  write(String(cards), '700 56px', 640, 1470);
}
