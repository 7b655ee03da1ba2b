/*
 * Turns the tree of battle results into a flat list of log entries. `buildBattleLog` visits each
 * result before its children: the writer makes at most one entry from it, then `deriveLogContext`
 * determines the round, actor and skill that apply to the children. The writer remembers the last
 * energy of each fighter, so it must see the results of one battle once and in order. Names are
 * translated when an entry is created, so another language needs new entries.
 */
import {
  EffectAddBuffResultPb,
  EffectAnimResultPb,
  EffectArtifactSkillResultPb,
  EffectDamageResultPb,
  EffectDecHealthResultPb,
  EffectEnergyResultPb,
  EffectHealResultPb,
  type EffectResultPb,
  EffectReviveResultPb,
  EffectRoundResultPb,
  EffectSkillResultPb,
} from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { HeroBaseRules } from '@/hero/tables/hero-base';
import type { Translator } from '@/i18n-shared';
import type { BattleParty } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import type { BattleRole } from '../model/battle-role';
import type { BattleLogContext } from '../playback/playback-host';

export interface LogRoleRef {
  id: number;
  name: string;
  party: BattleParty;
}

interface Cast {
  actor: LogRoleRef;
  skill: { cfgId: number };
}
interface OnTarget {
  round: number;
  target: LogRoleRef;
}

/**
 * Damage and healing always name their cause. A buff can come without one, and the other two types
 * never carry one.
 */
export type BattleLogEntry = OnTarget &
  (
    | ({ type: 'damage' | 'heal'; value: number } & Cast)
    /** The value is the lost health or the change in energy. */
    | { type: 'decHealth' | 'energy'; value: number }
    | ({ type: 'addBuff'; buff: { effectCfgId: number } } & Partial<Cast>)
  );

/**
 * Returns the context for the children of `result`. The given context isn't modified, so a skill
 * affects only the results nested in it: in round 2, the children of a skill by actor 3 get round
 * 2 and actor 3, but the next sibling of that skill doesn't get this actor.
 */
export function deriveLogContext(result: EffectResultPb, context: BattleLogContext): BattleLogContext {
  if (result instanceof EffectRoundResultPb) return { ...context, round: result.round ?? context.round };
  // Replaces only the skill, so an actor from the outer context stays.
  if (result instanceof EffectArtifactSkillResultPb)
    return { ...context, skillCfgId: result.cfgId ?? undefined };
  // A missing id becomes undefined instead of keeping the outer one. Otherwise the children would
  // be attributed to the wrong actor or skill.
  if (result instanceof EffectSkillResultPb || result instanceof EffectAnimResultPb)
    return { ...context, actorId: result.actorId ?? undefined, skillCfgId: result.cfgId ?? undefined };
  return context;
}

/**
 * Not every result type declares `results`, hence the cast. A missing or null list counts as
 * empty.
 */
export const childrenOf = (result: EffectResultPb): readonly EffectResultPb[] =>
  (result as { results?: EffectResultPb[] | null }).results ?? [];

const logRoleRef = (t: Translator, { id, cfgId, party }: BattleRole): LogRoleRef => ({
  id,
  party,
  name: HeroRules.getName(t, HeroBaseRules.toBaseId(cfgId)),
});

/** Creates the entries of the battle log. Pass the results in order, because energy changes depend on earlier ones. */
export class BattleLogWriter {
  private readonly roles: ReadonlyMap<number, BattleRole>;
  /** The last energy by fighter id. Results contain the new total, but the log shows the change. */
  private readonly energy: Map<number, number>;

  constructor(
    roles: readonly BattleRole[],
    private readonly t: Translator,
  ) {
    this.roles = new Map(roles.map((role) => [role.id, role]));
    // Starting with the initial energy lets even the first energy result show a change: from 50 to
    // 80 is +30.
    this.energy = new Map(roles.map(({ id, initEnergy }) => [id, initEnergy]));
  }

  /** Undefined if the log doesn't show this type of result, or if only a newer client knows the skill or buff. */
  createEntry(result: EffectResultPb, context: BattleLogContext): BattleLogEntry | undefined {
    // A result without a known fighter gives no entry and leaves the stored energy alone.
    const target = this.ref((result as { roleId?: number | null }).roleId);
    if (!target) return undefined;
    const { round, actorId, skillCfgId } = context;
    const at = { round, target };
    const actor = this.ref(actorId);
    const skills = resolve(SkillService);
    const skill = skills.tryCfg(skillCfgId);
    // All or nothing: an actor without a known skill counts as no cast, and so does a skill
    // without a known actor.
    const cast = actor && skill ? { actor, skill: { cfgId: skill.id } } : undefined;

    if (result instanceof EffectDamageResultPb || result instanceof EffectHealResultPb) {
      const type = result instanceof EffectHealResultPb ? 'heal' : 'damage';
      // Without a cast there is no entry, unlike for lost health and buffs below. A missing value
      // counts as 0 and still gives an entry.
      return cast && { ...at, ...cast, type, value: result.value ?? 0 };
    }
    if (result instanceof EffectDecHealthResultPb)
      return { ...at, type: 'decHealth', value: result.value ?? 0 };
    // The check protects the rendering of the line, which looks up the same id with `findBuff`.
    if (result instanceof EffectAddBuffResultPb && skills.tryFindBuff(result.cfgId!))
      return { ...at, ...cast, type: 'addBuff', buff: { effectCfgId: result.cfgId! } };
    if (result instanceof EffectEnergyResultPb) {
      const energy = result.value ?? 0;
      const change = energy - (this.energy.get(target.id) ?? 0);
      // Must come after the subtraction, which needs the previous total.
      this.energy.set(target.id, energy);
      return change ? { ...at, type: 'energy', value: change } : undefined;
    }
    // A revival gets no entry of its own, but its energy is the new base. Without this, the next
    // change would be calculated from the total before the revival.
    if (result instanceof EffectReviveResultPb) this.energy.set(target.id, result.energy ?? 0);
    return undefined;
  }

  private ref(id: number | null | undefined) {
    const role = id == null ? undefined : this.roles.get(id);
    return role && logRoleRef(this.t, role);
  }
}

export function buildBattleLog(
  results: readonly EffectResultPb[],
  roles: readonly BattleRole[],
  t: Translator,
): BattleLogEntry[] {
  const writer = new BattleLogWriter(roles, t);
  const entries: BattleLogEntry[] = [];
  // The entry uses the outer context, and only the children get the derived one. Pushing before
  // the recursion puts the entry of a result ahead of those of its children.
  const addEntries = (result: EffectResultPb, context: BattleLogContext) => {
    const entry = writer.createEntry(result, context);
    if (entry) entries.push(entry);
    const inner = deriveLogContext(result, context);
    for (const child of childrenOf(result)) addEntries(child, inner);
  };
  // Round 1 applies to results that aren't nested in a round result.
  for (const result of results) addEntries(result, { round: 1 });
  return entries;
}
