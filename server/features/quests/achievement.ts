/*
 * Lets players claim achievements step by step and keeps the list of claimed ids. A claim adds
 * fixed points to the profile and applies the gain from the config. Progress itself isn't stored
 * here: satisfies evaluates the condition at claim time.
 */
import { resolve } from '@/core/container';
import { CmdSource, ErrorCode } from '@/proto-enums';
import {
  AchievementClaimRequest,
  AchievementClaimResponse,
  AchievementDataRequest,
  AchievementDataResponse,
  AchievementPb,
} from '@/quests/achievement/messages';
import { AchievementConfig } from '@/quests/achievement/tables/achievement-config';
import { registerCountedConds } from '../../rules/action-counters';
import { satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';

const POINTS_PER_ACHIEVEMENT = 10;

const claimed = definePlayerData<number[]>('achievements', () => []);

// Passed as a function, so the table isn't read while this module loads.
registerCountedConds(() => resolve(AchievementConfig).firstSteps.map(({ cond }) => cond));

/**
 * Sorting makes a copy: the client gets ascending ids, while the saved list keeps the order of
 * claiming.
 */
const recordOf = (player: Player) =>
  AchievementPb.create({
    id: player.id,
    count: player.profile.achievementPoint,
    claimed: claimed(player).toSorted((a, b) => a - b),
  });

route(AchievementDataRequest, (player) => AchievementDataResponse.create({ achievement: recordOf(player) }));

route(AchievementClaimRequest, (player, { cfgId }) => {
  const table = resolve(AchievementConfig);
  const cfg = table.tryCfg(cfgId) ?? refuse(ErrorCode.ACHIEVEMENT_NOT_FOUND);
  if (claimed(player).includes(cfg.id)) refuse(ErrorCode.ACHIEVEMENT_IS_CLAIMED);
  // Steps of a chain have consecutive ids. 105002 needs 105001, while 105001 has no predecessor
  // because 105000 isn't in the table.
  if (table.contains(cfg.id - 1) && !claimed(player).includes(cfg.id - 1))
    refuse(ErrorCode.ACHIEVEMENT_PREREQUISITE_IS_NOT_CLAIMED);
  if (!satisfies(player, cfg.cond)) refuse(ErrorCode.ACHIEVEMENT_IS_NOT_ACHIEVED);
  claimed(player).push(cfg.id);
  player.profile.achievementPoint += POINTS_PER_ACHIEVEMENT;
  const results = apply(player, CmdSource.ACHIEVEMENT_CLAIM, cfg.gain);
  // Built last, so the record already contains this claim and its 10 points.
  return AchievementClaimResponse.create({ results, achievement: recordOf(player) });
});
