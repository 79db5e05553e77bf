/** A member as the picker shows it. Records with more fields come back as they were given. */
export interface MemberItem {
  id: number | string;
  name: string;
  profileImageUrl: string;
}

type Identified = Pick<MemberItem, 'id'>;

/** Some screens hold a member's id as a number and others as a text. */
export const isSameItem = (one: Identified, other: Identified) =>
  String(one.id) === String(other.id);
