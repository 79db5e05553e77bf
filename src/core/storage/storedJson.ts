/** The record or list that a stored text holds; `missing` when it holds none. */
export function parseStoredJson<Value>(text: string | null | undefined, missing: Value): Value {
  if (!text) return missing;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return missing;
  }
}
