/*
 * Handles the gem of a hero: upgrading it, rolling another attribute, accepting that roll and
 * refining. A conversion only stores its result in `converted`, and the replace request later
 * moves it to the hero. Paid steps call `apply` before they change the hero, so a refused payment
 * changes nothing.
 */
import { resolve } from '@/core/container';
import {
  HeroGemConvertRequest,
  HeroGemConvertResponse,
  HeroGemRefineRequest,
  HeroGemRefineResponse,
  HeroGemReplaceRequest,
  HeroGemReplaceResponse,
  HeroGemUpgradeRequest,
  HeroGemUpgradeResponse,
} from '@/hero/messages';
import { GemRefineConfig } from '@/hero/tables/gem-refine';
import { HeroBagConfig } from '@/hero/tables/hero-bag-config';
import { GemConfig } from '@/inventory/gem/gem-table';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { definePlayerData, world } from '../../world/world';
import { pushCombatPower } from '../battle/combat-power';
import { ownHero } from './heroes';

/**
 * Leaving out the current attribute makes a conversion offer a different one. Upgrades pass no
 * current attribute and can roll the same one again.
 */
function randomAttribute(level: number, current?: number | null) {
  const options = [...resolve(GemConfig).cfg(level).attrs.keys()];
  return world().random.pick(options.filter((option) => option !== current));
}

/** The new attribute of each converted gem, by hero id, until the player accepts it. */
const converted = definePlayerData<Record<string, number>>('convertedGems', () => ({}));

route(HeroGemUpgradeRequest, (player, { id, lock }) => {
  const hero = ownHero(player, id);
  const gems = resolve(GemConfig);
  const level = hero.gem ?? 0;
  if (hero.level < resolve(HeroBagConfig).cfg.gemUnlockLevel) refuse(ErrorCode.HERO_LEVEL_TOO_LOW);
  if (level >= gems.maxKey) refuse(ErrorCode.HERO_GEM_UPGRADE_LIMIT);
  // The first gem is free.
  const { upgradeCost, lockCost } = gems.tryCfg(level) ?? { upgradeCost: [], lockCost: [] };
  // The costs are those of the level before the upgrade: from 1 to 2, the entry of level 1
  // applies.
  const results = apply(player, CmdSource.HERO_GEM_UPGRADE, upgradeCost, lock ? lockCost : []);
  hero.gem = level + 1;
  // A lock can only keep an attribute that exists, so the first gem is rolled even with a lock.
  if (!lock || !hero.gemAttr) hero.gemAttr = randomAttribute(hero.gem);
  return HeroGemUpgradeResponse.create({ results, gem: hero.gem, gemAttr: hero.gemAttr });
});

route(HeroGemConvertRequest, (player, { id }) => {
  const hero = ownHero(player, id);
  const gem = resolve(GemConfig).tryCfg(hero.gem) ?? refuse(ErrorCode.HERO_GEM_LEVEL_TOO_LOW);
  const results = apply(player, CmdSource.HERO_GEM_CONVERT, gem.convertCost);
  // A further conversion overwrites the earlier offer. The roll excludes the attribute on the
  // hero, not the one offered before.
  const gemAttr = (converted(player)[hero.id] = randomAttribute(gem.id, hero.gemAttr));
  return HeroGemConvertResponse.create({ results, gemAttr });
});

route(HeroGemReplaceRequest, (player, { id }) => {
  const hero = ownHero(player, id);
  hero.gemAttr = converted(player)[hero.id] ?? refuse(ErrorCode.HERO_GEM_TEMP_NOT_FOUND);
  // Deleting the offer means it can be accepted only once.
  delete converted(player)[hero.id];
  pushCombatPower(player);
  return HeroGemReplaceResponse.create({ gem: hero.gem, gemAttr: hero.gemAttr });
});

route(HeroGemRefineRequest, (player, { id }) => {
  const hero = ownHero(player, id);
  const refines = resolve(GemRefineConfig);
  const refine = hero.gemRefine ?? 0;
  // The return also tells the compiler that `gemAttr` is set below, where the cost depends on it.
  if (hero.gem !== resolve(GemConfig).maxKey || !hero.gemAttr)
    return refuse(ErrorCode.HERO_GEM_LEVEL_TOO_LOW);
  if (refine >= refines.maxRefine) refuse(ErrorCode.HERO_GEM_REFINE_LIMIT);
  const results = apply(player, CmdSource.HERO_GEM_REFINE, refines.of(hero.gemAttr, refine).cost);
  hero.gemRefine = refine + 1;
  return HeroGemRefineResponse.create({ results, gemRefine: hero.gemRefine });
});
