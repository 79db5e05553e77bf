import type { EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';

/** A picture that a page has made, and the event that the app logs for it once it is kept or shared. */
export interface PageImage {
  /** A data address or a web address. */
  image?: string;
  logEventName?: string;
  logProperties?: EventProperties;
}

/** What a page of the web site asks the app to do, or to tell. */
export interface PageMessage {
  method?: string;
  data: PageImage & {
    /** Where the page wants to lead the fan. */
    url?: string;
  };
}

/** An empty message for a text that is none. */
export function readPageMessage(text: string): PageMessage {
  try {
    const { method, data } = Object(JSON.parse(text)) as Partial<PageMessage>;
    return { method, data: Object(data) as PageMessage['data'] };
  } catch (error) {
    AppLogger.warn('A web page sent a message that can’t be read', error);
    return { data: {} };
  }
}
