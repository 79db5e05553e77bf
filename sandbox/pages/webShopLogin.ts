import { inScript, page } from './page';

/** The web shop on another device, which logs in with the code that the phone shows for the ticket. */
export const webShopLoginPage = (ticket: string) => {
  const link = `tavio://ticket-login?t=${ticket}`;
  return page({
    title: 'Tavio web shop',
    body: `
  <form>
    <h1>Log in with the Tavio app</h1>
    <p>Open this link on your phone:<br>
      <a href="/?link=${encodeURIComponent(link)}" target="_blank">${link}</a></p>
    <label for="otp">The code on your phone</label>
    <input id="otp" inputmode="numeric" autocomplete="one-time-code" required>
    <button class="main">Log in</button>
    <p role="status"></p>
  </form>`,
    script: `
  const users = '/bff/v3/users';
  document.querySelector('form').onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify({ ticket: ${inScript(ticket)}, otp: document.querySelector('#otp').value });
    const headers = { 'content-type': 'application/json' };
    const answer = await fetch(users + '/login-by-qr/certify', { method: 'POST', headers, body });
    if (!answer.ok) return void (document.querySelector('[role=status]').textContent = 'Wrong code');
    const { credentials } = await answer.json();
    const authorization = 'Bearer ' + credentials.accessToken;
    const { profile } = await (await fetch(users + '/me', { headers: { authorization } })).json();
    document.querySelector('main').textContent = 'Logged in as ' + profile.nickname;
  };
`,
  });
};
