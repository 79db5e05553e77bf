/*
 * Serves the terms and the guidelines for fan photos as web pages, the terms in the language of
 * the request and the guidelines under one address per language.
 */
import { page } from '../assets/pages';
import type { Feature } from '../feature';
import { textFor } from '../http/language';
import { Reply } from '../http/router';
import { fanMadeTerms, guidelines } from '../pages/photoFeed';

/**
 * The charset is named so that browsers read the Korean text as UTF-8.
 */
const html = (body: string) => new Reply(200, body, { 'content-type': 'text/html; charset=utf-8' });

/** What fans read before they post a photo. */
const photoFeedPages: Feature = ({ routes }) => {
  routes.get('/web/mimora/fan-made-terms', (request) =>
    html(page(fanMadeTerms, textFor(request, { en: 'en', ko: 'ko' }) as 'en' | 'ko')),
  );
  routes.get('/web/mimora/guidelines-ko', () => html(page(guidelines, 'ko')));
  routes.get('/web/mimora/guidelines-en', () => html(page(guidelines, 'en')));
};
export default photoFeedPages;
