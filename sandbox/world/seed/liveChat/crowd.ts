import type { ChatSender } from '@/platform/chat';
import type { People } from '../../people';
import { fans } from '../fans';
import { fanLines } from './lines';

/** Names of fans who only write in chats, and the picture that some of them have. */
const visitors: Readonly<Record<string, readonly (readonly [name: string, picture?: string])[]>> = {
  en: [
    ['marlowe', 'ondrel-dog'],
    ['seventhseat'],
    ['oatmilkmoon', 'vellora-cafe-cards'],
    ['noor_at_night', 'ondrel-row-20'],
    ['gullandbuoy', 'ondrel-card-quay'],
    ['just.tess'],
    ['kitefolder', 'vellora-backpack'],
  ],
  ko: [
    ['소금빵요정', 'vellora-birthday-cake'],
    ['막차탔어요'],
    ['여름이불', 'vellora-cat'],
    ['둘째줄왼쪽', 'ondrel-barrier'],
    ['민트초코반대'],
    ['새벽두시반', 'vellora-card-snow'],
    ['물결표', 'vellora-card-sea'],
  ],
  ja: [
    ['ゆず坂', 'vellora-dog'],
    ['三番線'],
    ['こんぺいとう', 'vellora-beads'],
    ['雨やどり', 'vellora-card-train'],
    ['まくら投げ'],
  ],
  'zh-cn': [
    ['半糖去冰', 'vellora-cup-sleeve'],
    ['月亮邮局', 'vellora-card-sky'],
    ['小鱼不困'],
    ['南风过境', 'vellora-confetti'],
    ['第七排'],
  ],
  'zh-tw': [
    ['巷口豆花', 'vellora-card-tree'],
    ['慢慢走'],
    ['海邊的燈', 'vellora-card-roof'],
    ['晚安便利店', 'vellora-bus'],
  ],
};

const FIRST_VISITOR = 900_001;

interface Writer extends ChatSender {
  language: string;
}

/** Fans with an account, whose profiles can be opened. */
export const registeredFans = (people: People): Writer[] =>
  fans.map(({ name, nickname, language }) => ({
    id: `user_${people.byEmail(`${name}@tavio.test`)!.id}`,
    name: nickname,
    role: 'user',
    image: `/assets/fan-${name}.webp`,
    language,
  }));

const visiting: Writer[] = Object.entries(visitors)
  .flatMap(([language, names]) => names.map((visitor) => [language, ...visitor] as const))
  .map(([language, name, picture], index) => ({
    id: `user_${FIRST_VISITOR + index}`,
    name,
    role: 'user',
    image: picture ? `/assets/posts/${picture}-small.webp` : '',
    language,
  }));

export const everybody = (people: People): Writer[] => [...registeredFans(people), ...visiting];

interface Said {
  user: ChatSender;
  text: string;
}

const lines = Object.entries(fanLines).flatMap(([language, texts]) =>
  texts.map((text) => ({ language, parts: text.split(' / ') })),
);
/** Shares no factor with the number of lines, so each comes once before any comes again. */
const STRIDE = 37;
/** Nobody writes again before that many others have. */
const PAUSE = 5;

/** A chat without an end, always the same for the same people. */
export function* chatter(writers: Writer[], member: string): Generator<Said, never> {
  const recent: string[] = [];
  for (let turn = 0; ; turn++) {
    const { language, parts } = lines[(turn * STRIDE) % lines.length]!;
    const speakers = writers.filter(
      (writer) => writer.language === language && !recent.includes(writer.id),
    );
    const speaker = speakers[(turn * 7 + Math.floor(turn / lines.length)) % speakers.length];
    if (!speaker) continue;
    recent.push(speaker.id);
    if (recent.length > PAUSE) recent.shift();
    const { id, name, role, image } = speaker;
    for (const part of parts) {
      yield { user: { id, name, role, image }, text: part.replace('{member}', member) };
    }
  }
}
