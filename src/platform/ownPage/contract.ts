import type { Ref } from 'react';

export interface OwnPageHandle {
  /** Loads the page again; when the fan has followed a link to another site, the first page. */
  reload(): void;
  /** Goes back within the page's own history; false when it begins here. */
  goBack(): boolean;
}

/**
 * A page of the app's own web site, which may talk with the app. Links lead on to other pages within it,
 * also to those of other sites, which can neither ask anything nor hear an answer.
 */
export interface OwnPageProps {
  url: string;
  /** Where the web site begins. Only pages at or below it are the app's own. */
  base: string;
  language: string;
  /** Defined on the page's root once it has loaded, for its style sheet. */
  cssVariables?: Readonly<Record<string, string>>;
  /** A message of an own page, and the way to answer that page. */
  onMessage(message: string, answer: (text: string) => void): void;
  /** Another own page begins to load, or the same one anew. Those of other sites show as they come. */
  onLoadStart?(): void;
  /** Nothing came, or something broke: there is no page to see. */
  onFailure(): void;
  ref?: Ref<OwnPageHandle>;
}
