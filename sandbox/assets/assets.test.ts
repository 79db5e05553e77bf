// @vitest-environment node
import { describe, expect, it } from 'vitest';
import { artists } from '../world/artists';
import { collections, unitCards } from '../world/cards';
import { Clock } from '../world/clock';
import { badgeDesigns, badgeTitles } from '../world/seed/badges';
import { editions } from '../world/seed/editions';
import { fans } from '../world/seed/fans';
import { missionItems, packPicture, shopItems } from '../world/seed/shop';
import { planVotes } from '../world/seed/votes';
import { badgeKeepsake } from './badgeKeepsake';
import { badgePicture } from './badgePictures';
import { fanPhotos } from './fanPhotos';
import { assetAt } from './index';
import { photos } from './photos';
import { replayStills, showThumbnails, snapshots } from './snapshots';
import { voteBanners, voteChoices, votePicture } from './votePictures';

const signatures: Record<string, (body: Buffer) => boolean> = {
  'image/webp': (body) => body.toString('latin1', 8, 12) === 'WEBP',
  'image/png': (body) => body.toString('latin1', 1, 4) === 'PNG',
};

/** Width and height from the head of a WebP file with transparency. */
const sizeOf = (body: Buffer) => [body.readUIntLE(24, 3) + 1, body.readUIntLE(27, 3) + 1];

function pictureAt(path: string): Buffer {
  const asset = assetAt(path);
  if (!asset || !Buffer.isBuffer(asset.body)) throw new Error(`No picture at ${path}`);
  expect(signatures[asset.type]?.(asset.body), `${path} is sent as ${asset.type}`).toBe(true);
  return asset.body;
}

describe('the static files', () => {
  it('holds every picture that the records of artists, fans and cards name', () => {
    for (const artist of artists) {
      for (const path of [artist.logoImage, artist.primaryImage]) pictureAt(path);
      for (const name of ['image-switch', 'image-main-header'])
        pictureAt(`/assets/${name}-${artist.id}.png`);
      pictureAt(`/assets/QR-pseudo-${artist.id}.png`);
      for (const member of artist.members) {
        pictureAt(member.profileImage);
        pictureAt(`/assets/${artist.id}-${member.name.toLowerCase()}.png`);
      }
    }
    for (const { name } of fans) pictureAt(`/assets/fan-${name}.webp`);
    for (const card of [...collections, ...unitCards]) {
      for (const path of [card.frontImage, card.backImage]) pictureAt(path);
      if (card.frontMedia) expect(assetAt(card.frontMedia)?.type).toBe('video/mp4');
      const thumbnail = pictureAt(card.thumbnailImage);
      expect(sizeOf(thumbnail)).toEqual([342, 529]);
      expect(thumbnail.length).toBeLessThan(30_000);
    }
  });

  it('holds what the challenges and grids show, by names that the app puts together', () => {
    const film = (name: string) =>
      expect(assetAt(`/assets/${name}.mp4`)?.type, name).toBe('video/mp4');
    const picture = (name: string) => pictureAt(`/assets/${name}.png`);
    for (const { id, category } of artists) {
      film(`shop-purchase-${id}`);
      film(`attendance_grid_onboarding_start_${category}`);
      for (let mission = 1; mission <= 8; mission += 1)
        picture(`attendance_grid_onboarding_guide_${mission}_${category}`);
      for (const page of [category === 'A' ? `1_${id}` : 1, 2, 3])
        picture(`attendance_grid_onboarding_guide_1_${category}_${page}`);
      for (let day = 1; day <= 6; day += 1) picture(`attendance_onboarding_${day}_${category}`);
      picture(`attendance_challenge_card_not_opened_${category}`);
      picture(`attendance_failed_vossel_${category}`);
      // The phone's share sheet takes it for a PNG.
      expect(assetAt(`/assets/grid-share-${id}.png`)?.type).toBe('image/png');
    }
    for (const name of ['unit-grid-result', 'spin-head', 'spin-tail']) film(name);
    for (const { id } of editions) picture(`edition-${id}`);
  });

  it('holds the pictures and films of the votes', () => {
    for (const { banner, body, polls } of planVotes(new Clock())) {
      pictureAt(banner);
      for (const { image, choices } of polls) {
        for (const path of [image, ...choices.map((choice) => choice.image)]) pictureAt(path);
      }
      for (const block of body(({ en }) => en, '')) {
        if (block.type === 'image') pictureAt(block.imageUrl);
        if (block.type !== 'video') continue;
        pictureAt(block.thumbnailImageUrl);
        expect(assetAt(block.videoUrl)?.type).toBe('video/mp4');
      }
    }
  });

  it('holds what members post in their rooms, and what announces their shows', () => {
    for (const { name } of snapshots) pictureAt(`/assets/rooms/${name}.webp`);
    for (const member of ['tovelle', ...Object.keys(showThumbnails)])
      pictureAt(`/assets/rooms/live-${member}.webp`);
    for (const name of Object.keys(replayStills)) pictureAt(`/assets/replay-${name}.webp`);
    for (const name of ['mireth-cake', 'ilvane-cat', 'yorune-arena'])
      expect(assetAt(`/assets/rooms/${name}.mp4`)?.type, name).toBe('video/mp4');
  });

  it('holds a picture of every card pack', () => {
    for (const item of [...shopItems, ...missionItems]) pictureAt(packPicture(item));
  });

  it('holds every badge, and prints its title and its date on the picture to save', () => {
    for (const { picture } of badgeDesigns) {
      expect(sizeOf(pictureAt(badgePicture(picture)))).toEqual([600, 600]);
      pictureAt(`/assets/badges/${picture}-keepsake.png`);
    }
    const { picture, title } = badgeDesigns[0]!;
    const print = (text: string, date: string) =>
      badgeKeepsake({ picture, title: badgeTitles.indexOf(text), date });
    const keepsake = print(title.en, '2026.12.01');
    expect(keepsake.toString('latin1', 1, 4)).toBe('PNG');
    expect([keepsake.readUInt32BE(16), keepsake.readUInt32BE(20)]).toEqual([720, 900]);
    expect(keepsake.length).toBeLessThan(150_000);
    expect(print(title.en, '2026.12.02')).not.toEqual(keepsake);
    expect(print(title.ko!, '2026.12.01')).not.toEqual(keepsake);
  });

  it('holds the photos in the sizes that their list tells', () => {
    for (const { image, thumbnail, still, width, height } of photos) {
      expect(sizeOf(pictureAt(image))).toEqual([width, height]);
      expect(pictureAt(thumbnail).length).toBeLessThan(30_000);
      expect(sizeOf(pictureAt(still))).toEqual([686, 386]);
    }
  });

  it('holds the photos that fans post, with thumbnails that fill the cell of a grid', () => {
    for (const { artist, members, image, thumbnail, width, height } of fanPhotos) {
      expect(sizeOf(pictureAt(image)), image).toEqual([width, height]);
      const [across, down] = sizeOf(pictureAt(thumbnail));
      expect(across, thumbnail).toBeGreaterThanOrEqual(480);
      expect(down, thumbnail).toBeGreaterThanOrEqual(740);
      const known = artists.find(({ id }) => id === artist)!.members.map(({ name }) => name);
      expect(known).toEqual(expect.arrayContaining([...members]));
    }
  });

  it('fills the library of the phone, with one photo that is too large to post', () => {
    const photo = (name: string) => assetAt(`/assets/library/${name}`)!;
    for (const name of ['portrait', 'landscape', 'panorama', 'sideways'])
      expect(photo(`${name}.jpg`).type).toBe('image/jpeg');
    expect(photo('moving.gif').type).toBe('image/gif');
    expect(photo('huge.jpg').body.length).toBeGreaterThan(16_777_216);
    expect(assetAt('/assets/library/none.jpg')).toBeNull();
  });

  it('holds the pictures of the votes, and the pages that explain them in every language', () => {
    for (const name of [...voteBanners, ...voteChoices]) pictureAt(votePicture(name));
    for (const { category } of artists)
      for (const language of ['en', 'ko', 'ja', 'zh-cn', 'zh-tw'])
        for (let page = 1; page <= 6; page += 1)
          pictureAt(`/assets/solvane_onboarding_${page}_${category}_${language}.png`);
  });

  it.each([
    '/assets/../index.ts',
    '/assets/cards/../../marks.png',
    '/assets/mark-nobody.svg',
    '/assets/cards/none.webp',
    '/constructor',
  ])('has nothing at %s', (path) => {
    expect(assetAt(path)).toBeNull();
  });
});
