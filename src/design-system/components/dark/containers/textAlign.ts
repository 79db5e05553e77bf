/** How a text that the server aligns stands on its line; the start, where it says nothing else. */
export const textAlign = (align?: string) =>
  align === 'center' ? 'center' : align === 'end' ? 'right' : 'left';
