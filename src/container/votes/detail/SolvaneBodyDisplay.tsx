import { StyleSheet, View } from 'react-native';
import {
  DarkDetailTitleContainer,
  DetailTextContainer,
  URIImageLoader,
  VideoContainer,
} from '@/design-system/components';
import type { SolvaneBodyBlock } from '@/domain/votes';

/** The width of the page for which the heights of pictures are given. */
const DESIGN_WIDTH = 375;

/** What the artist's team tells about the vote. */
export const SolvaneBodyDisplay = ({ body }: { body: SolvaneBodyBlock[] }) => (
  <View style={styles.body}>
    {body.map((block, index) => (
      <BodyBlock key={index} block={block} />
    ))}
  </View>
);

function BodyBlock({ block }: { block: SolvaneBodyBlock }) {
  switch (block.type) {
    case 'heading':
      return <DarkDetailTitleContainer text={block.text ?? ''} align={block.align} />;
    case 'text':
      return <DetailTextContainer text={block.text ?? ''} align={block.align} />;
    case 'spacing':
      return <View style={{ width: '100%', height: block.height }} />;
    case 'image':
      return (
        <URIImageLoader
          uri={block.imageUrl}
          resizeMode="contain"
          style={{ width: '100%', aspectRatio: DESIGN_WIDTH / block.height }}
        />
      );
    case 'video':
      return (
        <VideoContainer
          videoUrl={block.videoUrl}
          thumbnailUrl={block.thumbnailImageUrl}
          allowFullScreen={block.allowFullScreen}
          useController={block.useController}
        />
      );
    default:
      // The server may know more kinds than this version of the app.
      return null;
  }
}

const styles = StyleSheet.create({ body: { alignItems: 'center', marginTop: 32 } });
