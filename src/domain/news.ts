/** One item of the news feed, as the server sends it and the feed screens hold it. */
export interface IFeedItem {
  data: {
    id: number | string;
    /** The author's name. */
    artist: string;
    body?: string;
    createdAt: string;
    /** External link of the post. */
    url?: string;
    totalLikeCount: number;
  };
  artist?: { logoImageUrl: string };
  images: { thumbnail: string; original: string }[];
  isLiked?: boolean;
}

/** Posts of words alone may come without a list of pictures. */
export const withImages = (item: IFeedItem): IFeedItem => ({ ...item, images: item.images ?? [] });

/** One page of an artist's feed. */
export interface NewsFeedPage {
  /** How many posts the artist has in all. */
  count: number;
  sets: IFeedItem[];
}

/** A video that the app plays, or a page outside it, for this artist's fans alone. */
export interface ExclusiveItem {
  id: number | string;
  title: string;
  body?: string;
  createdAt: string;
  thumbnailImageUrl: string;
  nativeVideoUrl?: string;
  url?: string;
}

/** One page of an artist's exclusive contents. */
export interface ExclusivePage {
  results: ExclusiveItem[];
  /** What to ask for next. Absent or null on the last page. */
  nextStartAfter?: number | string | null;
}
