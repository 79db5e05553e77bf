import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import type { Clock } from './clock';
import type { Person } from './people';

/** One row of a person's history. Spending and expiring are below zero. */
export interface PointTransaction {
  title: LocalText;
  /** "earn", "purchase", "use", "expire", or what the app has no name for yet. */
  category: string;
  /** Points that were bought. */
  amount: number;
  /** Points that were a reward. */
  freeAmount: number;
  createdAt: string;
}

type Income = Pick<PointTransaction, 'title'> & Partial<PointTransaction>;

const EXPIRED: LocalText = {
  en: 'Reward Points expired',
  ko: '리워드 포인트 소멸',
  ja: 'リワードポイントの失効',
  'zh-cn': '奖励积分已过期',
  'zh-tw': '獎勵點數已過期',
};
/** Months that reward points last, after the one in which they were earned. */
const LASTING = 12;

const total = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/** Every person's points of each artist. All that is known of them are the rows of their history. */
export class Points {
  private readonly ledger = new Map<string, PointTransaction[]>();

  constructor(private readonly clock: Clock) {}

  /** Oldest first. */
  history(person: Person, artistId: string): readonly PointTransaction[] {
    return this.rowsOf(person, artistId);
  }

  balance(person: Person, artistId: string): { balance: number; freeBalance: number } {
    const rows = this.rowsOf(person, artistId);
    return {
      balance: total(rows.map(({ amount }) => amount)),
      freeBalance: total(rows.map(({ freeAmount }) => freeAmount)),
    };
  }

  earn(person: Person, artistId: string, income: Income): void {
    const createdAt = this.clock.iso();
    this.record(person, artistId, {
      category: 'earn',
      amount: 0,
      freeAmount: 0,
      createdAt,
      ...income,
    });
  }

  /** Adds a row of any kind, which has to be later than those before it. */
  record(person: Person, artistId: string, row: PointTransaction): void {
    this.rowsOf(person, artistId).push(row);
  }

  /** Reward points go first. Refused when there are too few of both. */
  spend(person: Person, artistId: string, points: number, title: LocalText): PointTransaction {
    const { balance, freeBalance } = this.balance(person, artistId);
    if (points > balance + freeBalance) throw new ApiError(400, 'POINT_NOT_ENOUGH');
    const free = Math.min(points, freeBalance);
    const row: PointTransaction = {
      title,
      category: 'use',
      amount: free - points,
      freeAmount: -free,
      createdAt: this.clock.iso(),
    };
    this.record(person, artistId, row);
    return row;
  }

  /** As if the points had never been spent. */
  takeBack(person: Person, artistId: string, payment: PointTransaction): void {
    const rows = this.rowsOf(person, artistId);
    rows.splice(rows.indexOf(payment), 1);
  }

  /** Reward points that will be gone when next month begins. */
  expiringNextMonth(person: Person, artistId: string): number {
    return restOf(this.rowsOf(person, artistId), this.monthStart(1 - LASTING));
  }

  private rowsOf({ id }: Person, artistId: string): PointTransaction[] {
    const key = `${id}/${artistId}`;
    const rows = this.ledger.get(key) ?? [];
    this.ledger.set(key, rows);
    const expired = restOf(rows, this.monthStart(-LASTING));
    if (expired > 0) {
      const createdAt = new Date(this.monthStart(0)).toISOString();
      rows.push({ title: EXPIRED, category: 'expire', amount: 0, freeAmount: -expired, createdAt });
    }
    return rows;
  }

  private monthStart(shift: number): number {
    const now = new Date(this.clock.now());
    return Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + shift);
  }
}

/** What is left of the reward points that were earned before a time: the oldest are spent first. */
function restOf(rows: PointTransaction[], before: number): number {
  const changes = rows.map(({ freeAmount, createdAt }) =>
    freeAmount < 0 || Date.parse(createdAt) < before ? freeAmount : 0,
  );
  return Math.max(0, total(changes));
}
