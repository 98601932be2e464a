import type { Trade } from '../../author/texts';
import type { Own } from '../people/own';
import type { Line } from '../phrasebook';

/** What somebody can tell of a trade, or of being what they are. */
export interface TradeLife {
  work: Line;
  /** How it came about. */
  past: Line;
  now: Line;
  days: Line[];
  tales: Line[];
  knows: Line[];
  views: Line[];
}

/** What those can tell of themselves whom users have made. */
export interface Trades {
  /** Whoever they are. */
  anybody: Omit<Own, 'then' | 'trade' | 'work' | 'past' | 'now'>;
  /** Those that the author knows by name. */
  known: Record<Trade, TradeLife>;
  /** What else people think of. */
  others: [says: RegExp, life: TradeLife][];
}
