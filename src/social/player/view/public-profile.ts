/*
 * Turns the response for a viewed player into objects that the profile page can draw. The
 * constructor converts everything once and puts the player into the shared cache; afterwards the
 * fields are never reassigned. The methods find heroes and gears in these fields and calculate
 * attributes with the guild buffs of the response, not with data from the stores of the own
 * player.
 */
import { resolve } from '@/core/container';
import { isDefined } from '@/core/lists';
import { withSource } from '@/hero/attributes/attr-delta';
import { Hero } from '@/hero/hero';
import { calcHeroAttrs } from '@/hero/hero-attrs';
import { Lineup } from '@/hero/lineup/lineup';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { CharacterRules } from '@/player/character/character-rules';
import type { CharacterPb } from '@/player/character/messages';
import type { PlayerViewResponse } from '@/player/messages';
import { AttrSource, GearType } from '@/proto-enums';
import { type PlayerViewRecord, playerCache } from '../player-cache';

/**
 * The character has one field per gear slot, named like the member of `GearType` and holding the
 * id of the gear.
 */
type Slots = { readonly [slot in keyof typeof GearType]?: string | null };

export class PublicProfile {
  readonly player: PlayerViewRecord;
  readonly lineup: Lineup | null;
  /** Excludes heroes that this version of the client doesn't support. */
  readonly heroes: readonly Hero[];
  readonly gears: readonly IdentifiedGear[];
  readonly character: CharacterPb | null;
  readonly mountCfg;
  private readonly guildBuffs;

  /**
   * The response must contain a player; the caller checks this. Other parts may be missing and
   * become null, undefined or an empty list.
   */
  constructor(response: PlayerViewResponse) {
    const known = resolve(HeroConfigService);
    this.player = playerCache.addOrUpdate(response.player!);
    this.lineup = response.lineup ? Lineup.fromPb(response.lineup) : null;
    // Heroes without a config are dropped before the conversion, so code that reads `hero.cfg` can
    // rely on it.
    this.heroes = (response.heroes ?? []).filter(({ cfgId }) => known.tryCfg(cfgId)).map(Hero.fromPb);
    // A gear that can't be converted is left out, and its slot then looks empty.
    this.gears = (response.gears ?? []).map((gear) => IdentifiedGear.fromPb(gear)).filter(isDefined);
    this.character = response.character ?? null;
    this.mountCfg = resolve(MountConfig).tryCfg(response.mount?.cfgId);
    this.guildBuffs = response.guildBuffs ?? [];
  }

  findHero(id: string) {
    return this.heroes.find((hero) => hero.id === id) ?? null;
  }

  /**
   * `GearType[slot]` turns the number into the name of the member, which is the key of the field.
   * Without a character the id is undefined and no gear matches.
   */
  gearOfSlot(slot: GearType) {
    const id = (this.character as Slots | null)?.[GearType[slot] as keyof Slots];
    return this.gears.find((gear) => gear.id === id) ?? null;
  }

  calcHeroAttrs(hero: Hero) {
    return calcHeroAttrs(hero, this.guildBuffs);
  }

  calcCharacterAttrs(character: CharacterPb) {
    const { avatarId } = this.player;
    const extra = { avatarId: avatarId ?? undefined, guildBuffs: this.guildBuffs };
    const attrs = CharacterRules.calcAttrs(CharacterRules.buildOf(character, this.gears, extra));
    // The mount isn't part of the build above, so its attributes are added here, marked with their
    // source.
    if (this.mountCfg) attrs.addTraced(withSource(AttrSource.mount, this.mountCfg.attrs));
    return attrs;
  }
}
