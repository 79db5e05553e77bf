/** A link may hold anything in the place of an id. */
export function requireId(id: number): number {
  if (!id) throw new Error('ID is required');
  return id;
}
