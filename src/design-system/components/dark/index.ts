// What the vote screens are drawn with. The pages behind it are `mono900`.

// Time stamp
export { DarkTimeStampFullWidth } from './timeStamp/DarkTimeStampFullWidth';

// Option tab
export { DarkOptionTab } from './buttons/DarkOptionTab';

// Cards
export { DarkMainCard } from './cards/DarkMainCard';
export { DarkMultiColumnCard, getMultiColumnCardWidth } from './cards/DarkMultiColumnCard';
export { DarkSingleColumnCard } from './cards/DarkSingleColumnCard';
export { HorizontalImageCard } from './cards/HorizontalImageCard';
export { OUTLINED_CARD_SLOT_WIDTH, OutlinedCardSlot } from './cards/OutlinedCardSlot';
export { PollColumn } from './cards/PollColumn';

// Label
export { DarkLabel } from './labels/DarkLabel';
export { RankLabel } from './labels/RankLabel';

// Buttons
export { DarkButtonSegmented } from './buttons/DarkButtonSegmented';
export { DarkButtonStack } from './buttons/DarkButtonStack';
export { DarkCTAButton } from './buttons/DarkCTAButton';
export { EllipseButton } from './buttons/EllipseButton';

// Filter
export { DarkTotalSortFilter } from './containers/DarkTotalSortFilter';

// List item
export { EndedSolvaneListItem } from './cards/EndedSolvaneListItem';

// Image containers
export { DarkGradientResultImageContainer } from './containers/DarkGradientResultImageContainer';
export { DarkImageTitleContainer } from './containers/DarkImageTitleContainer';

// Containers
export { DarkBoardContainer } from './containers/DarkBoardContainer';
export { DarkDetailTitleContainer } from './containers/DarkDetailTitleContainer';
export { DarkSubtitleAccordion } from './containers/DarkSubtitleAccordion';
export { DarkSubtitleContainer } from './containers/DarkSubtitleContainer';
export { DetailTextContainer } from './containers/DetailTextContainer';
export { OutlinedLabelAvatar } from './containers/OutlinedLabelAvatar';
export { SolvaneMainInfoContainer } from './containers/SolvaneMainInfoContainer';
export { VideoContainer } from './containers/VideoContainer';

// Bottom call to action
export { DarkBottomSheetCTA } from './containers/DarkBottomSheetCTA';
