import { DarkLabel } from './DarkLabel';
import { LabelRow } from './LabelRow';
import { StepLabel } from './StepLabel';

export interface VoteLabelsProps {
  labelType?: string;
  pollsLength: number;
  /** Index of the current poll, from 0. */
  ongoingPollIdx: number;
}

/** The kind of a vote and, where it has several polls, which one it is at. */
export const VoteLabels = ({ labelType, pollsLength, ongoingPollIdx }: VoteLabelsProps) => (
  <LabelRow>
    <DarkLabel type={labelType} />
    {pollsLength > 1 && <StepLabel poll={ongoingPollIdx + 1} pollsLength={pollsLength} />}
  </LabelRow>
);
