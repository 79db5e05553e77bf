/** A page of the web inside a screen. It fills its parent. */
export interface WebPageProps {
  url: string;
  headers?: Record<string, string>;
}
