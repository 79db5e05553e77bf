import { getLanguageHeader } from '@/core/api';
import { WebPage } from '@/platform/webPage';

/** A page of the maker's, in the language that the app speaks. */
export const WebViewModal = ({ url }: { url: string }) => (
  <WebPage url={url} headers={getLanguageHeader()} />
);
