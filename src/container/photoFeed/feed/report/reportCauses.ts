import { ReportType } from '@/constants/enumerations';

export interface ReportCause {
  id: ReportType;
  /** For events. */
  logId: string;
  /** What the server's staff read, in their language. Without it the fan has to say more. */
  reason?: string;
}

/** In the order in which they are offered. */
export const reportCauses: readonly ReportCause[] = [
  { id: ReportType.OBSCENITY, logId: 'obscene', reason: '음란물' },
  { id: ReportType.AD_OR_SPAM, logId: 'ad_spam', reason: '광고, 스팸' },
  { id: ReportType.PIRACY, logId: 'copyright' },
  {
    id: ReportType.UNRELATED_TO_THE_ARTIST,
    logId: 'unrelated_content',
    reason: '아티스트와 관련 없는 게시물',
  },
  { id: ReportType.OTHERS, logId: 'etc' },
];

export const labelKeyOf = ({ id }: ReportCause) => `MIMORA_REPORT_OPTION${id}`;
