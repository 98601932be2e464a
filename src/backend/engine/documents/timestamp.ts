import { serviceError } from '../app';

// The years 1 to 9999, which is what the hosted database can keep.
const FIRST_SECOND = -62_135_596_800;
const LAST_SECOND = 253_402_300_799;

/** A moment with the precision of the database. */
export class Timestamp {
  constructor(
    readonly seconds: number,
    readonly nanoseconds: number,
  ) {
    if (!(nanoseconds >= 0 && nanoseconds < 1e9)) {
      throw serviceError('invalid-argument', `Timestamp nanoseconds out of range: ${nanoseconds}`);
    }
    if (!(seconds >= FIRST_SECOND && seconds <= LAST_SECOND)) {
      throw serviceError('invalid-argument', `Timestamp seconds out of range: ${seconds}`);
    }
    Object.freeze(this);
  }

  static now(): Timestamp {
    return Timestamp.fromMillis(Date.now());
  }

  static fromDate(date: Date): Timestamp {
    return Timestamp.fromMillis(date.getTime());
  }

  static fromMillis(milliseconds: number): Timestamp {
    const seconds = Math.floor(milliseconds / 1000);
    return new Timestamp(seconds, Math.floor((milliseconds - seconds * 1000) * 1e6));
  }

  toDate(): Date {
    return new Date(this.toMillis());
  }

  toMillis(): number {
    return this.seconds * 1000 + this.nanoseconds / 1e6;
  }

  isEqual(other: Timestamp): boolean {
    return this.seconds === other.seconds && this.nanoseconds === other.nanoseconds;
  }

  toString(): string {
    return `Timestamp(seconds=${this.seconds}, nanoseconds=${this.nanoseconds})`;
  }

  toJSON() {
    return { type: 'firestore/timestamp/1.0', seconds: this.seconds, nanoseconds: this.nanoseconds };
  }

  /** Text whose order is that of time, so that `<` and `>` work between timestamps. */
  valueOf(): string {
    const seconds = String(this.seconds - FIRST_SECOND).padStart(12, '0');
    return `${seconds}.${String(this.nanoseconds).padStart(9, '0')}`;
  }
}
