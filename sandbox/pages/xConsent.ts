import type { XAccount } from '../world/xAccounts';
import { inScript, page } from './page';

/** The page on which X asks whose account Tavio may know. It hands its answer back as a link. */
export const xConsentPage = (state: string, accounts: readonly XAccount[]) =>
  page({
    title: 'X',
    body: `
    <h1>Link an account with Tavio?</h1>
    <p>Tavio will see your name and your posts.</p>
    ${accounts
      .map(
        ({ username, displayName }) =>
          `<button class="main" data-username="${username}">${displayName} @${username}</button>`,
      )
      .join('\n    ')}
    <button data-username="">Cancel</button>`,
    script: `
  const state = encodeURIComponent(${inScript(state)});
  const goBack = (answer) => {
    const phone = new BroadcastChannel('phone.links');
    phone.postMessage('tavio://twitter-auth-callback?' + answer + '&state=' + state);
    document.querySelector('main').textContent = 'Done. You can go back to Tavio now.';
    window.close();
  };
  document.querySelector('main').onclick = async ({ target }) => {
    const username = target.dataset.username;
    if (username === undefined) return;
    if (!username) return goBack('error=access_denied');
    const headers = { 'content-type': 'application/json' };
    const body = JSON.stringify({ username });
    const { code } = await (await fetch('/x/allow', { method: 'POST', headers, body })).json();
    goBack('code=' + code);
  };
`,
  });
