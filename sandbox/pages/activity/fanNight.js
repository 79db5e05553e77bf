import { ask, tell } from '../shared/app.js';
import { drawPass } from './pass.js';

const element = (id) => document.getElementById(id);

async function load(image, address) {
  image.src = address;
  await image.decode();
  return image;
}

/** How many of the artist's cards the fan has. */
async function countCards(accessToken, artistId) {
  const headers = { authorization: `Bearer ${accessToken}` };
  const answer = await fetch('/bff/v3/users/me', { headers });
  if (!answer.ok) throw new Error(`The fan could not be read: ${answer.status}`);
  const { profile } = await answer.json();
  const followed = profile.followingArtists.find(({ name }) => name === artistId);
  return followed?.assetBalance.totalVossel ?? 0;
}

async function start() {
  const [fan, { artist: artistId }] = await Promise.all([
    ask('getUserInfo', (answer) => 'accessToken' in answer),
    ask('getCurrentArtistV2', ({ artist }) => typeof artist === 'string'),
  ]);
  const artist = JSON.parse(element('artists').textContent).find(({ id }) => id === artistId);
  document.documentElement.style.setProperty('--artist', artist.colour);
  element('title').textContent = `${artist.fandomName} Night`;

  const [cards, picture, mark] = await Promise.all([
    countCards(fan.accessToken, artistId),
    load(element('picture'), artist.picture),
    load(element('mark'), `/assets/mark-${artistId}.svg`),
    document.fonts.load('700 16px Tavio'),
  ]);
  // Fans choose their names, so they are text and nothing else.
  element('fan').textContent = `${fan.userName} · ${cards} Vossel`;
  drawPass(element('pass'), { artist, picture, mark, fan, cards });

  const hand = (method) =>
    tell(method, {
      image: element('pass').toDataURL(),
      logEventName: 'ACTIVITY_PASS',
      logProperties: { page: 'fan-night', method },
    });
  element('save').onclick = () => hand('saveImage');
  element('share').onclick = () => hand('shareImage');
  requestAnimationFrame(() => tell('onLoadComplete'));
}

element('leave').onclick = () => tell('onBackPressed');
for (const button of document.querySelectorAll('[data-link]')) {
  button.onclick = () => tell('callNativeNavigator', { url: button.dataset.link });
}
start().catch((error) => {
  console.warn(error);
  tell('onError');
});
