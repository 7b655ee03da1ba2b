/*
 * Manages the player's own character: its attribute points and the skills it takes over from a
 * hero. Both updates replace what was stored before, and each validates the request completely
 * before it changes anything.
 */
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import {
  CharacterAttrUpdateRequest,
  CharacterDataRequest,
  CharacterDataResponse,
  CharacterInheritSkillRequest,
  CharacterInheritSkillResponse,
  type CharacterPb,
} from '@/player/character/messages';
import { pointsOf, totalPoints } from '@/player/character/points';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { definePlayerData, world } from '../../world/world';
import { pushCombatPower } from '../battle/combat-power';
import { ownHero, refundOf, cmdDeleteHeroes } from '../hero/heroes';

/** Doesn't contain the position on the map (`tileId`), which is stored in the player's profile. */
export const character = definePlayerData<Partial<CharacterPb>>('character', () => ({
  id: world().nextId(),
  ...pointsOf({}),
  skills: [],
}));

route(CharacterDataRequest, (player) =>
  CharacterDataResponse.create({ character: { ...character(player), tileId: player.profile.tileId } }),
);

route(CharacterAttrUpdateRequest, (player, request) => {
  // The request holds the complete distribution, not an addition to the current one.
  const points = pointsOf(request);
  // Each value is checked by itself, because a negative one could hide overspending: 15 and -5 add
  // up to only 10.
  if (Object.values(points).some((spent) => spent < 0 || !Number.isInteger(spent)))
    refuse(ErrorCode.BAD_REQUEST);
  if (totalPoints(points) > resolve(PlayerLevelConfig).cfg(player.profile.level).attrPoint)
    refuse(ErrorCode.CHARACTER_ATTR_POINT_NOT_ENOUGH);
  Object.assign(character(player), points);
  pushCombatPower(player);
});

route(CharacterInheritSkillRequest, (player, { heroId }) => {
  const hero = ownHero(player, heroId, 'available');
  const cfg = resolve(HeroConfigService).cfg(hero.cfgId);
  // Must come before `apply`, which deletes the hero and gives the refund.
  if (!HeroRules.canInheritSkill({ cfg })) refuse(ErrorCode.CHARACTER_INHERIT_HERO_STAR_TOO_HIGH);
  const results = apply(player, CmdSource.CHARACTER_INHERIT_SKILL, cmdDeleteHeroes([hero]), refundOf([hero]));
  // Skills and `activeLevels` match by index. With levels 1, 20 and 40, a hero at level 25 passes
  // on the first two skills.
  const skillIds = cfg.skills.filter((_, index) => cfg.activeLevels[index]! <= hero.level);
  character(player).skills = skillIds;
  return CharacterInheritSkillResponse.create({ results, skillIds });
});
