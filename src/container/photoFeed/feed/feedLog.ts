import { getFeedType, type Post } from '@/domain/photoFeed';

/** What events tell of a post and of the feed that it was seen in. */
export const logPropertiesOf = ({ id }: Pick<Post, 'id'>, feedFrom: string) => ({
  mimora_id: id,
  from: feedFrom,
  feed_type: getFeedType(feedFrom),
});

export type LogProperties = ReturnType<typeof logPropertiesOf>;
