import type { Translator } from '@/i18n-shared';
import type { LeaderboardType } from '@/proto-enums';
import type { RankMailRewards } from '@/social/mail/rank-rewards';
import type { ArenaMilestones } from '../../arena-terms';
import type { SeasonStore } from './season-store';

type Texts = Pick<
  Translator['ui']['arena'],
  | 'buyTickets'
  | 'dailyRewards'
  | 'freeTimes'
  | 'replays'
  | 'resultTitle'
  | 'score'
  | 'seasonRewards'
  | 'skipBattle'
>;

/** What tells one arena from the other. Their seasons look and work the same. */
export interface SeasonArena {
  store: SeasonStore;
  texts(t: Translator): Texts;
  leaderboard: LeaderboardType;
  milestones(): ArenaMilestones;
  /** What the ranks bring, day by day and at the end of the season. */
  rankRewards(): { daily: RankMailRewards; season: RankMailRewards };
  /** True closes the dialog. */
  buyTickets(count: number): Promise<boolean>;
  /** Takes the reward of a milestone. */
  claim(id: number): Promise<boolean>;
}
