import { randomUUID } from 'node:crypto';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';

const SERVICE = 'support-messenger';
const PAGE = `/services/${SERVICE}/conversation`;

interface Conversation {
  name: string;
  language: 'en' | 'ko';
  said: string[];
}

const texts = {
  en: { hello: 'Hi', ask: 'How can we help you?', send: 'Send' },
  ko: { hello: '안녕하세요', ask: '무엇을 도와드릴까요?', send: '보내기' },
};

const style = `body{background:#08090a;color:#fff;font:16px/1.5 system-ui;max-width:480px;margin:auto;padding:24px}
p{background:#24262b;border-radius:16px;padding:12px 16px}.said{background:#6b4dff;margin-left:48px}
form{display:flex;gap:8px}input{flex:1}input,button{font:inherit;padding:10px 14px;border:0;border-radius:12px}`;

const escape = (text: string) => text.replace(/[&<>"]/g, (char) => `&#${char.charCodeAt(0)};`);

function draw(session: string, { name, language, said }: Conversation): string {
  const { hello, ask, send } = texts[language];
  return `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Tavio</title><style>${style}</style>
<p>${hello} ${escape(name)}<br>${ask}</p>
${said.map((text) => `<p class="said">${escape(text)}</p>`).join('\n')}
<form><input type="hidden" name="session" value="${escape(session)}">
<input name="say" aria-label="${ask}" autofocus required><button>${send}</button></form></html>`;
}

const supportMessenger: Feature = ({ world, routes }) => {
  const conversations = new Map<string, Conversation>();

  routes.post(`/services/${SERVICE}/boot`, ({ body }) => {
    const { name } = (body.profile ?? {}) as { name?: unknown };
    if (typeof name !== 'string') throw new ApiError(400, 'VALIDATION_ERROR');
    world.hosted.record(SERVICE, 'boot', body);
    const session = randomUUID();
    conversations.set(session, { name, language: 'en', said: [] });
    return { session };
  });

  routes.post(`/services/${SERVICE}/language`, ({ body }) => {
    world.hosted.record(SERVICE, 'language', body);
    const conversation = conversations.get(String(body.session));
    if (conversation) conversation.language = body.language === 'ko' ? 'ko' : 'en';
  });

  routes.get(PAGE, ({ query }) => {
    const session = query.get('session') ?? '';
    const conversation = conversations.get(session) ?? { name: '', language: 'en', said: [] };
    const say = query.get('say');
    if (say) {
      conversation.said.push(say);
      return new Reply(303, '', { location: `${PAGE}?session=${encodeURIComponent(session)}` });
    }
    const headers = { 'content-type': 'text/html; charset=utf-8' };
    return new Reply(200, draw(session, conversation), headers);
  });
};
export default supportMessenger;
