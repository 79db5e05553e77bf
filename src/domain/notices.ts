/** An announcement, as lists and banners show it. */
export interface Notice {
  id: number;
  activeAt: string;
  category: string;
  title: string;
}

export interface NoticeDetail extends Omit<Notice, 'id'> {
  /** Plain text, which may hold web addresses. */
  content: string;
  imageUrlList: string[];
}
