/** Errors of the browser's own kinds included, and those that come from another frame. */
const isError = (value: object): value is Error =>
  /Error|Exception/.test(Object.prototype.toString.call(value));

/**
 * An error's own fields are left out: an HTTP failure carries its whole request, with the bearer
 * token in its headers.
 */
function renderError(error: Error): string {
  const cause = error.cause === undefined ? '' : `\ncaused by ${renderValue(error.cause)}`;
  const headline = `${error.name}: ${error.message}`;
  const stack = error.stack ?? '';
  return (stack.includes(error.message) ? stack : `${headline}\n${stack}`).trimEnd() + cause;
}

function renderRecord(record: object): string {
  const seen = new WeakSet();
  return JSON.stringify(record, function (this: Record<string, unknown>, name, value: unknown) {
    // Not `value`: an HTTP failure turns itself into a record that holds its request.
    const original = this[name];
    if (typeof original === 'object' && original && isError(original)) return renderError(original);
    if (typeof value === 'bigint') return value.toString();
    if (typeof value !== 'object' || value === null) return value;
    if (seen.has(value)) return '[repeated]';
    seen.add(value);
    if (value instanceof Map || value instanceof Set) return [...value];
    return value;
  });
}

/** Any value as the text of a log line. Never throws. */
export function renderValue(value: unknown): string {
  try {
    if (typeof value !== 'object' || value === null) return String(value);
    return isError(value) ? renderError(value) : renderRecord(value);
  } catch {
    return '[unreadable]';
  }
}
