/*
 * Runs a training battle between the player's own side and a lineup sent with the request. The
 * opponents can be puppets, which are built here with fixed attributes. Nothing in the handler
 * changes the player's data.
 */
import { BattleMetaDrillPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { attackFlat, healthFlat, speedFlat } from '@/hero/attributes/attr-delta';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { LineupDrillRequest, LineupDrillResponse } from '@/hero/lineup/messages';
import { isPuppetId, puppetCfgIdOf } from '@/hero/lineup/occupant';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { ErrorCode, type LineupPos } from '@/proto-enums';
import type { FighterSetup } from '../../fight/fighter';
import { mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { playerSide, sideOf } from '../battle/player-side';

/**
 * The attributes come after the spread and so replace those of the mob: huge health, but attack
 * and speed of 1. An id without a known hero gives undefined.
 */
const puppetFighter = (id: string, pos: LineupPos): FighterSetup | undefined =>
  isPuppetId(id) && resolve(HeroConfigService).contains(puppetCfgIdOf(id))
    ? {
        ...mobFighter({ heroId: puppetCfgIdOf(id), level: 1, pos }),
        attrs: new AttributeSet([healthFlat(999_999_999_999), attackFlat(1), speedFlat(1)]),
      }
    : undefined;

route(LineupDrillRequest, (player, { lineup, artifact }) => {
  const attackers = playerSide(player);
  const defenders = sideOf(player, lineup ?? {}, artifact, puppetFighter);
  // The built sides are checked, not the request, because a lineup with only unknown ids also ends
  // up without fighters.
  if (!attackers.fighters.length || !defenders.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  return LineupDrillResponse.create({
    battle: simulateBattle(new BattleMetaDrillPb(), attackers, defenders),
  });
});
