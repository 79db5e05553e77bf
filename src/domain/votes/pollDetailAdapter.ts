import type { PollModel } from './models';
import type { PollDetail } from './records';

/** One poll, as the page for choosing shows it. */
export function pollDetailAdapter({ pollDetail }: { pollDetail: PollDetail }): PollModel {
  const { id, title, choices = [], pollViewMetadata, ...pollInfo } = pollDetail;
  const { defaultContent, selectedContent = [] } = pollViewMetadata ?? {};
  return {
    mainContentInfo: { title: '', imageUrl: '', description: '', ...defaultContent },
    pollChoices: choices,
    selectedContent: selectedContent.map(({ content }) => content),
    pollInfo: { ...pollInfo, pollId: id, pollName: title },
  };
}
