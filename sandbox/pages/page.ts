interface Page {
  title: string;
  /** Inside the card that holds everything. */
  body: string;
  script: string;
}

/** A value as it may stand in a page's script. */
export const inScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** A small page of somebody else's: a wallet provider, the web shop. */
export const page = ({ title, body, script }: Page) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #eef4f1;
    color: #10231b; font: 16px/24px system-ui, sans-serif; }
  main { box-sizing: border-box; width: min(360px, 100vw - 32px); padding: 32px 24px;
    border-radius: 24px; background: #fff; box-shadow: 0 12px 40px #10231b1f; }
  h1 { margin: 0 0 8px; font-size: 22px; line-height: 28px; }
  p { margin: 0 0 24px; color: #4d6359; }
  a { color: #0b7a47; overflow-wrap: anywhere; }
  label { display: block; margin-bottom: 8px; font-weight: 600; font-size: 14px; }
  input, button { box-sizing: border-box; width: 100%; height: 48px; border-radius: 12px; font: inherit; }
  input { padding: 0 16px; border: 1px solid #c3d2ca; }
  button { margin-top: 12px; border: 0; background: none; color: #4d6359; font-weight: 600; cursor: pointer; }
  button.main { margin-top: 24px; background: #12b76a; color: #fff; }
</style>
<main>${body}</main>
<script>${script}</script>
</html>
`;
