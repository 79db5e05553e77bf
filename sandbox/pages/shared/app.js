// How the page talks with the app around it: a phone's web view, or a frame in a browser.

const app = window.ReactNativeWebView ?? {
  postMessage: (text) => parent.postMessage(text, location.origin),
};

export const tell = (method, data) => app.postMessage(JSON.stringify({ method, data }));

/** Answers don't name their question, so each is known by what it holds. */
export function ask(method, isAnswer) {
  return new Promise((resolve) => {
    const listen = ({ data }) => {
      if (typeof data !== 'string') return;
      const answer = JSON.parse(data);
      if (!isAnswer(answer)) return;
      window.removeEventListener('message', listen);
      document.removeEventListener('message', listen);
      resolve(answer);
    };
    window.addEventListener('message', listen);
    document.addEventListener('message', listen);
    tell(method);
  });
}
