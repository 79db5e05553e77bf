import { ask, tell } from '../shared/app.js';
import { pictureOf } from './drawing.js';
import { openStage } from './stage.js';

const element = (id) => document.getElementById(id);
const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** Where new ornaments land, one after the other. */
const PLACES = [
  [26, 36],
  [134, 206],
  [130, 52],
  [30, 196],
  [80, 226],
];
/** After a failure the page begins again, with a new token. */
const RETRY_MS = 5000;

async function load(url) {
  const image = new Image();
  // Or a picture from elsewhere could not be copied into the result.
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  return image;
}

/** Apps differ in how they name the selected artist. Without one they don't answer. */
async function selectedArtist(read) {
  const byId = ask('getCurrentArtistV2', ({ artist }) => typeof artist === 'string');
  const byPlace = ask('getCurrentArtist', ({ artist }) => typeof artist === 'number');
  return Promise.race([
    byId.then(({ artist }) => artist),
    byPlace.then(async ({ artist }) => (await read('/artists'))[artist]?.id),
    wait(1000),
  ]);
}

/** Fills one tab with pictures to choose from. */
function offer(tab, choices, choose) {
  const buttons = choices.map((choice, at) => {
    const button = document.createElement('button');
    const picture = choice.image.cloneNode();
    picture.alt = `${tab.ariaLabel} ${at + 1}`;
    button.append(picture);
    button.onclick = () => choose(choice, buttons, button);
    return button;
  });
  tab.append(...buttons);
  return buttons;
}

async function start() {
  const { accessToken } = await ask('getUserInfo', (answer) => 'accessToken' in answer);
  const read = async (path) => {
    const headers = { authorization: `Bearer ${accessToken}` };
    const answer = await fetch(`/bff/v3${path}`, { headers });
    if (!answer.ok) throw new Error(`${path} was answered with ${answer.status}`);
    return answer.json();
  };
  const readPictures = async (path) =>
    Promise.all(
      (await read(path)).map(async ({ id, imageUrl }) => ({ id, image: await load(imageUrl) })),
    );

  const tokenId = new URLSearchParams(location.search).get('tokenId');
  const [card, selected] = await Promise.all([
    read(`/owned-by/me/${encodeURIComponent(tokenId)}`),
    selectedArtist(read),
  ]);
  const artist = `/artists/${selected ?? card.artist.name}`;
  const [front, frames, parts] = await Promise.all([
    load(card.frontImage),
    readPictures(`${artist}/top-loader-frames`),
    readPictures(`${artist}/top-loader-parts`),
  ]);

  const decoration = {
    card,
    front,
    frame: frames[0],
    ornaments: [],
    /** The ornament that shows its handles. */
    chosen: undefined,
  };
  const draw = openStage(element('stage'), decoration);

  const [first] = offer(element('frames'), frames, (frame, buttons, pressed) => {
    buttons.forEach((button) => (button.ariaPressed = button === pressed));
    decoration.frame = frame;
    draw();
  });
  first.ariaPressed = true;
  offer(element('parts'), parts, ({ id, image }) => {
    const [x, y] = PLACES[decoration.ornaments.length % PLACES.length];
    const isRibbon = image.naturalWidth > image.naturalHeight;
    decoration.chosen = { id, image, x, y, size: isRibbon ? 26 : 46, angle: isRibbon ? 0 : -0.15 };
    decoration.ornaments.push(decoration.chosen);
    draw();
  });

  const hand = (method, size) => {
    const { frame, ornaments } = decoration;
    tell(method, {
      image: pictureOf(decoration, size),
      logEventName: 'TOPLOADERDECO_SAVE',
      logProperties: { frame: frame.id, ornaments: ornaments.map(({ id }) => id) },
    });
  };
  const PHOTO = { width: 1080, height: 1440 };
  const show = (isDone) => {
    element('editor').hidden = isDone;
    element('result').hidden = !isDone;
  };
  element('done').onclick = () => {
    element('picture').src = pictureOf(decoration, PHOTO);
    show(true);
  };
  element('edit').onclick = () => show(false);
  element('save').onclick = () => hand('saveToploaderImage', PHOTO);
  element('wallpaper').onclick = () => hand('saveImage', { width: 1080, height: 2340 });
  element('share').onclick = () => tell('shareImage', { image: pictureOf(decoration, PHOTO) });

  await Promise.all(['16px Number', '16px Serial'].map((font) => document.fonts.load(font)));
  draw();
  requestAnimationFrame(() => tell('onLoadComplete'));
}

element('leave').onclick = () => tell('backToToploaderSelectPage');
for (const tab of document.querySelectorAll('[role=tab]')) {
  tab.onclick = () => {
    for (const other of document.querySelectorAll('[role=tab]')) {
      other.ariaSelected = other === tab;
      element(other.getAttribute('aria-controls')).hidden = other !== tab;
    }
  };
}
start().catch(async (error) => {
  console.warn(error);
  await wait(RETRY_MS);
  location.reload();
});
