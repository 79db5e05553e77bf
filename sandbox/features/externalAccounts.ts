/*
 * Links a person's X account and pays points for a post there. The connect route begins a link and
 * puts its state into the address of the consent page; allowing an account there yields a code,
 * and the callback hands code and state back to xLinks. The routes that can be refused answer with
 * a success flag and a code instead of throwing.
 */
import type { Feature } from '../feature';
import { Reply } from '../http/router';
import type { LocalText } from '../http/language';
import { xConsentPage } from '../pages/xConsent';
import { requireArtist } from '../world/artists';
import { postRewardOf } from '../world/seed/postRewards';
import { xAccounts } from '../world/xAccounts';

const TWITTER = '/bff/v3/integration/twitter';
const REWARD: LocalText = {
  en: 'X post reward',
  ko: 'X 게시글 보상',
  ja: 'X投稿の報酬',
  'zh-cn': 'X帖子奖励',
  'zh-tw': 'X貼文獎勵',
};

/**
 * No code means success, so the refusals of xLinks can be passed in as they are.
 */
const outcome = (code: string | undefined) =>
  code === undefined ? { success: true } : { success: false, code };

/** X accounts that belong to fans, and the points for what they post there. */
const externalAccounts: Feature = ({ world, routes, url }) => {
  const { xLinks, points } = world;

  routes.get(`${TWITTER}/connected`, ({ person }) => {
    const me = xLinks.accountOf(person);
    return { success: true, connected: Boolean(me), me };
  });
  routes.get(`${TWITTER}/connect`, ({ person }) => ({
    success: true,
    redirectUrl: `${url}/x/authorize?state=${encodeURIComponent(xLinks.begin(person))}`,
  }));
  routes.post(`${TWITTER}/callback`, ({ person, body }) => {
    // Code and state arrive percent-encoded; decoding restores the state that the connect route
    // had encoded.
    const readable = (text: unknown) => decodeURIComponent(String(text));
    return outcome(xLinks.link(person, readable(body.code), readable(body.state)));
  });

  routes.post(`${TWITTER}/verify-post`, ({ person, body }) => {
    const { id } = requireArtist(body.artistId);
    const reward = postRewardOf(id);
    if (!reward) return outcome('NOT_FOUND');
    const refusal = xLinks.takeReward(person, String(body.url), reward.retweetCount);
    // Points are paid after takeReward has raised no objection, so a refused post earns nothing.
    if (!refusal) points.earn(person, id, { title: REWARD, freeAmount: reward.points });
    return outcome(refusal);
  });

  routes.get('/x/authorize', ({ query }) => {
    const page = xConsentPage(query.get('state') ?? '', xAccounts);
    return new Reply(200, page, { 'content-type': 'text/html; charset=utf-8' });
  });
  routes.post('/x/allow', ({ body }) => ({ code: xLinks.allow(body.username) }));
};
export default externalAccounts;
