import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import type { Clock } from './clock';
import type { Person } from './people';

export interface BadgeDesign {
  artistId: string;
  title: LocalText;
  /** Its name within the badges' pictures. */
  picture: string;
  type: 'Ranking' | 'Essential' | 'Event';
  category: string;
  subCategory: string;
  season: string;
  /** How many fans have it. */
  holders: number;
}

export interface OwnBadge {
  id: number;
  owner: Person;
  design: BadgeDesign;
  grantedAt: string;
  /** When it became the main badge of its artist. */
  pinnedAt: string | null;
}

/** The badges that people have been given. */
export class Badges {
  private readonly all: OwnBadge[] = [];

  constructor(private readonly clock: Clock) {}

  /** The latest first. */
  of(person: Person, artistId: string): readonly OwnBadge[] {
    return this.all
      .filter(({ owner, design }) => owner === person && design.artistId === artistId)
      .sort((one, other) => other.grantedAt.localeCompare(one.grantedAt));
  }

  byId(person: Person, id: unknown): OwnBadge {
    const badge = this.all.find((one) => one.owner === person && one.id === Number(id));
    if (!badge) throw new ApiError(404, 'BADGE_NOT_FOUND');
    return badge;
  }

  give(owner: Person, design: BadgeDesign, shiftMs = 0): OwnBadge {
    const id = 501 + this.all.length;
    const badge = { id, owner, design, grantedAt: this.clock.iso(shiftMs), pinnedAt: null };
    this.all.push(badge);
    return badge;
  }

  /** A new main badge takes the place of the old one. */
  pin(badge: OwnBadge, isPinned: boolean): void {
    for (const other of this.of(badge.owner, badge.design.artistId)) other.pinnedAt = null;
    if (isPinned) badge.pinnedAt = this.clock.iso();
  }
}
