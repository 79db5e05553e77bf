/**
 * Takes the text of an event stream, all of it again each time that it has grown, and hands on the data
 * of every event once, as soon as the event is complete.
 */
export function eventReader(onData: (data: string) => void) {
  let start = 0;
  return (text: string): void => {
    for (let end = text.indexOf('\n\n', start); end >= 0; end = text.indexOf('\n\n', start)) {
      const lines = text.slice(start, end).split('\n');
      start = end + 2;
      const data = lines.filter((line) => line.startsWith('data:'));
      if (data.length > 0) onData(data.map((line) => line.replace(/^data:\s?/, '')).join('\n'));
    }
  };
}
