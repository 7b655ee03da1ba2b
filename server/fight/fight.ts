import {
  EffectArtifactEnergyResultPb,
  EffectArtifactSkillResultPb,
  EffectGroupResultPb,
  type EffectResultPb,
  EffectRoundResultPb,
  EffectSkillResultPb,
  EffectTurnResultPb,
} from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { Attribute, BattleParty, BuffType, EffectType, SkillType, TriggerTiming } from '@/proto-enums';
import type { SkillEffect } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';
import type { Random } from '../world/random';
import { type Buff, passOnCurses, removeBuffs } from './buffs';
import type { EffectContext } from './effect-context';
import { runEffects } from './effects';
import { type Fighter, MAX_ENERGY } from './fighter';
import { changeEnergy, emitEnergy } from './health';

const ENERGY_PER_ATTACK = 30;
/** Energy that an artifact gains with each turn of a fighter in its party. */
const ARTIFACT_ENERGY = 8;
/** Maximum length of a chain in which each trigger causes the next one. */
const MAX_DEPTH = 3;
const BUFF_TIMINGS: ReadonlySet<TriggerTiming> = new Set([
  TriggerTiming.preAddBuff,
  TriggerTiming.postAddBuff,
]);

interface ActiveTrigger {
  fighter: Fighter;
  effect: SkillEffect;
  buff?: Buff;
}

export interface ArtifactFighter {
  /** Represents the artifact in effects that need an actor. */
  self: Fighter;
  skillId: number;
  energy: number;
}

const buffTypeOrEffect = ({ buff, effect }: ActiveTrigger) => buff?.cfg.type ?? effect;
const isSimilarTrigger = (trigger: ActiveTrigger, other: ActiveTrigger) =>
  trigger.fighter === other.fighter && buffTypeOrEffect(trigger) === buffTypeOrEffect(other);

/** Simulates a battle and records its results. */
export class Fight {
  round = 0;
  nextBuffId = 1;
  /** Fighters that haven't had their turn in this round. Before the first round: all fighters. */
  readonly waitingForTurn: Set<Fighter>;
  private results: EffectResultPb[] = [];
  private depth = 0;
  private readonly activeTriggers: ActiveTrigger[] = [];

  constructor(
    readonly fighters: readonly Fighter[],
    private readonly artifacts: readonly ArtifactFighter[],
    readonly random: Random,
  ) {
    this.waitingForTurn = new Set(fighters);
    const skills = resolve(SkillService);
    for (const fighter of fighters)
      fighter.passives = fighter.setup.skillIds
        .filter((id) => skills.cfg(id).type === SkillType.passive)
        .flatMap((id) => skills.effectCfg(id).effects);
  }

  run(maxRound: number): EffectResultPb[] {
    return this.collect(() => {
      this.emitGroup(() => this.fireForEachFighter(TriggerTiming.preBattle));
      while (!this.isOver && this.round < maxRound) {
        this.round++;
        const results = this.collect(() => this.playRound());
        this.emit(EffectRoundResultPb.create({ type: EffectType.round, round: this.round, results }));
      }
      // The client needs an empty round after the last one to show that the time is up.
      if (!this.isOver)
        this.emit(EffectRoundResultPb.create({ type: EffectType.round, round: maxRound + 1, results: [] }));
    });
  }

  private hasSurvivors(party: BattleParty) {
    return this.fighters.some((fighter) => fighter.party === party && fighter.alive);
  }

  get isOver() {
    return !this.hasSurvivors(BattleParty.ATK) || !this.hasSurvivors(BattleParty.DEF);
  }

  /** The defenders win when the time is up. */
  get winner() {
    return this.hasSurvivors(BattleParty.DEF) ? BattleParty.DEF : BattleParty.ATK;
  }

  emit(result: EffectResultPb) {
    this.results.push(result);
  }

  /** Returns the results that `run` emits, to nest them in another result. */
  collect(run: () => void) {
    const outer = this.results;
    const inner: EffectResultPb[] = (this.results = []);
    run();
    this.results = outer;
    return inner;
  }

  shuffle<T>(list: readonly T[]): T[] {
    const left = [...list];
    return list.map(() => left.splice(this.random.between(0, left.length - 1), 1)[0]!);
  }

  /** Counts a check of this condition. Returns the number of earlier checks in this round or in the whole battle. */
  countCheck(cond: object, fighter: Fighter, perRound: boolean) {
    const counts = fighter.condChecks;
    const last = counts.get(cond);
    const times = last && (!perRound || last.round === this.round) ? last.times : 0;
    counts.set(cond, { round: this.round, times: times + 1 });
    return times;
  }

  /** Runs the triggers before the buffs are removed, because buffs can react to the death of their holder. */
  handleDeath(context: EffectContext, fighter: Fighter) {
    const carried = fighter.buffs.filter(({ cfg }) => !cfg.always && cfg.type !== BuffType.shadowCurse);
    this.fireTriggers(TriggerTiming.postDeath, { ...context, target: fighter });
    removeBuffs(this, fighter, carried);
  }

  private emitGroup(run: () => void) {
    const results = this.collect(run);
    if (results.length) this.emit(EffectGroupResultPb.create({ type: EffectType.group, results }));
  }

  private playRound() {
    for (const fighter of this.fighters) this.waitingForTurn.add(fighter);
    this.emitGroup(() => {
      passOnCurses(this);
      this.fireForEachFighter(TriggerTiming.preRound);
    });
    while (!this.isOver) {
      // Sort again before each turn, because skills can change the speed.
      const next = [...this.waitingForTurn]
        .filter(({ alive }) => alive)
        .toSorted((a, b) => b.attr(Attribute.speed) - a.attr(Attribute.speed) || a.id - b.id)[0];
      if (!next) break;
      this.waitingForTurn.delete(next);
      this.playTurn(next);
    }
    this.emitGroup(() => this.fireForEachFighter(TriggerTiming.postRound));
  }

  private playTurn(fighter: Fighter) {
    fighter.turn++;
    const results = this.collect(() => {
      this.act(fighter);
      const over = fighter.buffs.filter(({ endTurn }) => endTurn <= fighter.turn);
      removeBuffs(this, fighter, over);
      this.chargeArtifact(fighter.party);
    });
    this.emit(
      EffectTurnResultPb.create({
        type: EffectType.turn,
        roleId: fighter.id,
        turn: fighter.turn,
        results,
      }),
    );
  }

  private act(fighter: Fighter) {
    const skills = fighter.setup.skillIds.map((id) => resolve(SkillService).cfg(id));
    const active = skills.find(({ type }) => type === SkillType.active);
    const basic = skills.find(({ type }) => type === SkillType.basic);
    const ready = fighter.energy >= MAX_ENERGY && !fighter.hasEffect(EffectType.lockActive);
    if (active && ready) return this.cast(fighter, active.id);
    if (basic && !fighter.hasEffect(EffectType.lockBasic)) this.cast(fighter, basic.id);
  }

  private cast(actor: Fighter, skillId: number) {
    const skill = resolve(SkillService).cfg(skillId);
    const context: EffectContext = { actor, target: actor, subject: actor, index: 0, skill };
    const results = this.collect(() => {
      const isActive = skill.type === SkillType.active;
      // Reset the energy first, so that energy gained by the skill counts for the next one.
      if (isActive) actor.energy = 0;
      runEffects(this, context, this.effectsOf(actor, skillId));
      if (isActive) emitEnergy(this, actor);
      else changeEnergy(this, actor, ENERGY_PER_ATTACK);
      this.fireTriggers(TriggerTiming.postSkill, context);
    });
    this.emit(
      EffectSkillResultPb.create({ type: EffectType.skill, actorId: actor.id, cfgId: skillId, results }),
    );
  }

  /** Passive skills can replace the effects of the basic attack. */
  private effectsOf(actor: Fighter, skillId: number): readonly SkillEffect[] {
    const skills = resolve(SkillService);
    if (skills.cfg(skillId).type === SkillType.basic && !actor.hasEffect(EffectType.lockPassive))
      for (const effect of actor.passives) if (effect.type === EffectType.replaceBasic) return effect.effects;
    return skills.effectCfg(skillId).effects;
  }

  private chargeArtifact(party: BattleParty) {
    const artifact = this.artifacts.find(({ self }) => self.party === party);
    if (!artifact || this.isOver) return;
    artifact.energy = Math.min(MAX_ENERGY, artifact.energy + ARTIFACT_ENERGY);
    const ready = artifact.energy >= MAX_ENERGY;
    if (ready) {
      const { self, skillId } = artifact;
      const { effects } = resolve(SkillService).effectCfg(skillId);
      const results = this.collect(() =>
        runEffects(this, { actor: self, target: self, subject: self, index: 0 }, effects),
      );
      artifact.energy = 0;
      this.emit(
        EffectArtifactSkillResultPb.create({
          type: EffectType.artifactSkill,
          effectId: effects[0]?.id,
          party,
          cfgId: skillId,
          results,
        }),
      );
    }
    this.emit(
      EffectArtifactEnergyResultPb.create({
        type: EffectType.artifactEnergy,
        effectId: 0,
        party,
        value: artifact.energy,
      }),
    );
  }

  private fireForEachFighter(timing: TriggerTiming) {
    for (const fighter of this.fighters)
      this.fireTriggersOf(fighter, timing, { actor: fighter, target: fighter, subject: fighter, index: 0 });
  }

  fireTriggers(timing: TriggerTiming, context: EffectContext) {
    for (const fighter of this.fighters) this.fireTriggersOf(fighter, timing, context);
  }

  private fireTriggersOf(fighter: Fighter, timing: TriggerTiming, context: EffectContext) {
    if (this.depth >= MAX_DEPTH) return;
    const passivesLocked = fighter.hasEffect(EffectType.lockPassive);
    const isOwnDeath = timing === TriggerTiming.postDeath && context.target === fighter;
    for (const [effect, buff] of fighter.activeEffects()) {
      if (effect.type !== EffectType.trigger || effect.trigger !== timing) continue;
      if (!fighter.alive && !effect.always && !buff?.cfg.always && !(isOwnDeath && buff)) continue;
      if (buff ? !fighter.buffs.includes(buff) : passivesLocked) continue;
      const isNewBuff = BUFF_TIMINGS.has(timing);
      const trigger = { fighter, effect, buff };
      // A buff's trigger can't start itself again, for example with its own damage.
      if (buff && this.activeTriggers.some((active) => active.buff === buff && active.effect === effect))
        continue;
      // Prevents endless reactions between buffs of the same type: one adds a buff, another reacts by adding a buff,
      // and so on.
      if (isNewBuff && this.activeTriggers.some((active) => isSimilarTrigger(active, trigger))) continue;
      this.depth++;
      this.activeTriggers.push(trigger);
      const holder = isNewBuff ? context.target : fighter;
      runEffects(
        this,
        { ...context, subject: fighter, party: fighter.party, holder, source: buff?.source ?? fighter, buff },
        effect.effects,
      );
      this.activeTriggers.pop();
      this.depth--;
    }
  }
}
