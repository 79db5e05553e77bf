/** What the outside services are told of the signed-in user. */
export interface ServiceUser {
  id: number;
  nickname: string;
  /** The wallet's address. */
  address: string;
  /** "yyyy-MM-dd" */
  birth: string;
  email?: string | null;
  marketingConsentDate?: Date;
  createdAt: Date;
  followingArtists: readonly { name: string; assetBalance: { totalVossel: number } }[];
}

export const onOff = (isOn: boolean) => (isOn ? 'On' : 'Off');

/** Whole years, by the calendar that the user lives by. */
export function ageOf(birth: string, now = new Date()): number {
  const [year = 0, month = 0, day = 0] = birth.slice(0, 10).split('-').map(Number);
  const isBeforeBirthday = now.getMonth() + 1 - month || now.getDate() - day;
  return now.getFullYear() - year - (isBeforeBirthday < 0 ? 1 : 0);
}

export const cardCounts = ({ followingArtists }: ServiceUser) =>
  followingArtists.map(({ name, assetBalance }): [property: string, count: number] => [
    `${name}_totalVosselCount`,
    assetBalance.totalVossel,
  ]);

export const artistNames = ({ followingArtists }: ServiceUser) =>
  followingArtists.map(({ name }) => name);
