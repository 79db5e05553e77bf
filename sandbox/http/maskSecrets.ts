const SECRET_FIELD = /(token|password|secret|signature|.key)$|^(otp|code|session)$/i;

/** A copy fit for the lists of what arrived: it hides what would sign somebody in or speak for the app. */
export function maskSecrets<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(maskSecrets) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      SECRET_FIELD.test(name) && field && typeof field !== 'object' ? '***' : maskSecrets(field),
    ]),
  ) as Value;
}
