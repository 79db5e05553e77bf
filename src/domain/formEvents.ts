/** A broadcast that fans apply to attend. */
export interface FormEvent {
  id: number;
  title: string;
  /** "in_progress" while fans can apply. With any other, the participants have been announced. */
  status: string;
}

export interface FormEventDetail extends Omit<FormEvent, 'id'> {
  /** Plain text, which may hold web addresses. */
  content: string;
  /** Whether the form asks for the number of the fan-club membership. */
  needFanclubMembership: boolean;
}

/** What a fan fills in, as they typed it. */
export interface FormEventEntry {
  name: string;
  birthDate: string;
  phoneNumber: string;
  fanclubMembershipNumber?: string;
}

/** The fan's own application, once they have been announced as a participant. */
export interface FormEventApplication {
  id: number;
  entryNumber: number;
  name: string;
  phoneNumber: string;
  /** The staff have seen the fan at the entrance. */
  isAdminConfirmed: boolean;
}

export const isOpenForApplications = ({ status }: Pick<FormEvent, 'status'>) =>
  status === 'in_progress';
