import { inScript, page } from './page';

/** The page on which the outside wallet provider asks whether Tavio may sign somebody in. */
export const outsideLoginPage = (request: string) =>
  page({
    title: 'Abstract',
    body: `
  <form>
    <h1>Continue to Tavio?</h1>
    <p>Tavio will see your wallet address and may ask you for signatures.</p>
    <label for="email">Your Abstract account</label>
    <input id="email" type="email" required value="linked@tavio.test">
    <button id="allow" class="main">Allow</button>
    <button id="refuse" type="button">Cancel</button>
  </form>`,
    script: `
  const answer = async (email) => {
    const body = JSON.stringify({ request: ${inScript(request)}, email });
    const headers = { 'content-type': 'application/json' };
    await fetch('/services/login/cross-app-consent', { method: 'POST', headers, body });
    document.querySelector('main').textContent = 'Done. You can go back to Tavio now.';
    window.close();
  };
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    answer(document.querySelector('#email').value);
  };
  document.querySelector('#refuse').onclick = () => answer(null);
`,
  });
