/** The page on which the outside wallet provider asks whether Tavio may sign somebody in. */
export const outsideLoginPage = (request: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Abstract</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #eef4f1;
    color: #10231b; font: 16px/24px system-ui, sans-serif; }
  main { box-sizing: border-box; width: min(360px, 100vw - 32px); padding: 32px 24px;
    border-radius: 24px; background: #fff; box-shadow: 0 12px 40px #10231b1f; }
  h1 { margin: 0 0 8px; font-size: 22px; line-height: 28px; }
  p { margin: 0 0 24px; color: #4d6359; }
  label { display: block; margin-bottom: 8px; font-weight: 600; font-size: 14px; }
  input, button { box-sizing: border-box; width: 100%; height: 48px; border-radius: 12px; font: inherit; }
  input { padding: 0 16px; border: 1px solid #c3d2ca; }
  button { margin-top: 12px; border: 0; font-weight: 600; cursor: pointer; }
  #allow { margin-top: 24px; background: #12b76a; color: #fff; }
  #refuse { background: none; color: #4d6359; }
</style>
<main>
  <form>
    <h1>Continue to Tavio?</h1>
    <p>Tavio will see your wallet address and may ask you for signatures.</p>
    <label for="email">Your Abstract account</label>
    <input id="email" type="email" required value="linked@tavio.test">
    <button id="allow">Allow</button>
    <button id="refuse" type="button">Cancel</button>
  </form>
</main>
<script>
  const answer = async (email) => {
    const body = JSON.stringify({ request: ${JSON.stringify(request).replace(/</g, '\\u003c')}, email });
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
</script>
</html>
`;
