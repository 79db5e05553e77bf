import { artists } from '../world/artists';
import { inScript, page } from './page';

/** Where the app sends fans who need more points. Nobody is there whose link has served before. */
export const pointShopPage = (customer?: { name: string; key: string }) =>
  page({
    title: 'Tavio web shop',
    body: customer
      ? `
    <h1>Points</h1>
    <p role="status">Logged in as <span></span></p>
    ${artists.map(({ id, title }) => `<button class="main" data-artist="${id}">500 points for ${title}</button>`).join('\n    ')}`
      : `
    <h1>This link has been used</h1>
    <p>Open the shop from the app once more.</p>`,
    script: customer
      ? `
  const status = document.querySelector('[role=status]');
  status.querySelector('span').textContent = ${inScript(customer.name)};
  document.querySelector('main').onclick = async ({ target }) => {
    const { artist } = target.dataset;
    if (!artist) return;
    const headers = { 'content-type': 'application/json' };
    const body = JSON.stringify({ key: ${inScript(customer.key)}, artistId: artist });
    const answer = await fetch('/web-shop/points', { method: 'POST', headers, body });
    const { points } = await answer.json();
    status.textContent = 'You have ' + points + ' points now.';
  };
`
      : '',
  });
