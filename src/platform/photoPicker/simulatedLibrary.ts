import { simulatedPhone } from '../phone/simulatedPhone';
import type { PickedPhoto } from './contract';
import { samplePhotos } from './samplePhotos';

const addressOf = (name: string) => `/assets/library/${name}`;

const style = `
  .phone-photos { box-sizing: border-box; width: min(100%, 480px); max-width: none; max-height: 80%; margin: auto auto 0;
    padding: 24px 16px 12px; border: 0; border-radius: 28px 28px 0 0; background: #211f26; color: #e6e0e9;
    font: 500 14px/20px Roboto, system-ui, sans-serif }
  .phone-photos button { border: 0; background: none; color: #d0bcff; font: inherit; cursor: pointer }
  .phone-photos section { display: grid; grid-template-columns: repeat(3, 1fr); gap: 4px; margin: 16px 0 }
  .phone-photos section button { aspect-ratio: 1; padding: 0; border-radius: 4px; overflow: hidden }
  .phone-photos img { display: block; width: 100%; height: 100%; object-fit: cover }
  .phone-photos footer { display: flex; justify-content: space-between }
  .phone-photos footer button { padding: 12px }`;

const content = `
  <style>${style}</style>
  Photos
  <section>
    ${samplePhotos
      .map(
        ({ name, subject }) =>
          `<button title="${subject}" value="${name}"><img src="${addressOf(name)}" alt="${subject}"></button>`,
      )
      .join('')}
  </section>
  <footer>
    <button value="computer">From this computer</button><button value="cancel">Cancel</button>
  </footer>
  <input type="file" accept="image/*" hidden>`;

const photoIn = (file: File): PickedPhoto => ({
  uri: URL.createObjectURL(file),
  type: file.type || undefined,
  name: file.name,
  size: file.size,
});

async function readSample(name: string): Promise<PickedPhoto> {
  // The sheet may still have been loading the same picture, and browsers wait long for what was broken off.
  const blob = await (await fetch(addressOf(name), { cache: 'no-store' })).blob();
  return photoIn(new File([blob], name, { type: blob.type }));
}

/**
 * The photo library of a phone. A browser's own dialog for files opens only right after a press, and the
 * app opens the library by itself too.
 */
export function openPhotoLibrary(): Promise<PickedPhoto | undefined> {
  return new Promise((resolve) => {
    const sheet = document.createElement('dialog');
    sheet.className = 'phone-photos';
    sheet.ariaLabel = 'Photos';
    sheet.innerHTML = content;

    const finish = (photo?: PickedPhoto | Promise<PickedPhoto>) => {
      releaseBackKey();
      sheet.remove();
      resolve(photo);
    };
    const close = () => {
      finish();
      return true;
    };
    const releaseBackKey = simulatedPhone.onBack(close);
    sheet.oncancel = close;

    const input = sheet.querySelector('input')!;
    input.onchange = () => input.files?.[0] && finish(photoIn(input.files[0]));
    sheet.onclick = ({ target }) => {
      const choice = (target as HTMLElement).closest('button')?.value;
      if (choice === 'computer') input.click();
      else if (choice === 'cancel') finish();
      else if (choice) finish(readSample(choice));
    };
    document.body.append(sheet);
    sheet.showModal();
  });
}
