import type { Translator } from '@/i18n-shared';
import type { LeaderboardType } from '@/proto-enums';
import type { RankMailRewards } from '@/social/mail/rank-rewards';
import type { ArenaMilestones } from '../../shared-arena-settings';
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

/** Describes one arena for the shared screens. There are two such objects: `arena` and `teamArena`. */
export interface SeasonArena {
  store: SeasonStore;
  texts(t: Translator): Texts;
  leaderboard: LeaderboardType;
  milestones(): ArenaMilestones;
  /** Rewards that are sent by mail, every day and at the end of the season. */
  rankRewards(): { daily: RankMailRewards; season: RankMailRewards };
  buyTickets(count: number): Promise<boolean>;
  claim(id: number): Promise<boolean>;
}
