import { runInAction } from 'mobx';
import {
  EffectAddBuffResultPb,
  EffectAddHealthResultPb,
  EffectAnimResultPb,
  EffectArtifactEnergyResultPb,
  EffectArtifactSkillResultPb,
  EffectClearBuffResultPb,
  EffectDamageResultPb,
  EffectDecHealthResultPb,
  EffectEnergyResultPb,
  EffectGroupResultPb,
  EffectHealResultPb,
  type EffectResultPb,
  EffectReviveResultPb,
  EffectRoundResultPb,
  EffectSkillResultPb,
  EffectSwapHpResultPb,
  EffectTurnResultPb,
} from '@/alias/effect-results';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import { childrenOf, deriveLogContext } from '../log/battle-log';
import { type SpeedFn, showBlock, showBuffName, showNumber } from '../model/anim-layer';
import { AnimSlots } from '../model/anim-slots';
import type { BattleRole } from '../model/battle-role';
import { BattleState } from '../model/battle-state';
import { emphasizeLastHit, isWholeSideDefeated } from './last-hit';
import { playDeath, playRevival } from './life-and-death';
import { playSkillResult } from './play-skill';
import type { BattleLogContext, BattlePlaybackHost } from './playback-host';

const MAX_CONCURRENT_ANIM_EFFECTS = 2;
const animEffectSlots = new AnimSlots(MAX_CONCURRENT_ANIM_EFFECTS);

/** The minimum duration of a group of results (`EffectGroupResultPb`), in ms at normal speed. */
const MIN_GROUP_MS = {
  shown: { withAnimEffect: 2000, plain: 800 },
  skipped: { withAnimEffect: 450, plain: 250 },
};

/** Applies and shows results one after another, until the battle has ended or is no longer shown. */
export async function walkBattleResults(
  host: BattlePlaybackHost,
  results: readonly EffectResultPb[],
  speed: SpeedFn,
  context: BattleLogContext = { round: 1 },
): Promise<void> {
  for (const result of results) {
    if (host.state === BattleState.finished || host.state === BattleState.abort) return;
    if (host.shouldAbortEffects()) return;
    const playing = playBattleResult(host, result, speed, context);
    // Don't await results without a duration, so that React renders their changes together.
    if (playing) await playing;
  }
}

/** Returns a promise only if it takes time to show the result. */
export function playBattleResult(
  host: BattlePlaybackHost,
  result: EffectResultPb,
  speed: SpeedFn,
  context: BattleLogContext,
): Promise<void> | undefined {
  if (host.shouldAbortEffects()) return undefined;
  host.appendLog(result, context);
  const innerContext = deriveLogContext(result, context);
  const playNestedEffects = () => walkBattleResults(host, childrenOf(result), speed, innerContext);

  if (result instanceof EffectRoundResultPb) {
    host.setRound(result.round ?? 1);
    return playNestedEffects();
  }
  if (result instanceof EffectTurnResultPb) return playTurn(host, result, playNestedEffects);
  if (result instanceof EffectGroupResultPb) return playGroup(host, result, speed, playNestedEffects);
  if (result instanceof EffectSkillResultPb || result instanceof EffectArtifactSkillResultPb)
    return playSkillResult(host, result, speed, playNestedEffects);
  if (result instanceof EffectAnimResultPb) {
    // An additional action, such as a counterattack, isn't awaited: the next results play at the same time, and the
    // battle can end before the action does.
    animEffectSlots
      .run(() => playSkillResult(host, result, speed, playNestedEffects))
      .catch((error: unknown) => logger.warn('Play effect error', error));
  } else if (!applyResult(host, result, speed)) logger.warn(`Unhandled effect type: ${result.type}`);
  return undefined;
}

async function playTurn(
  host: BattlePlaybackHost,
  { roleId, turn }: EffectTurnResultPb,
  playNestedEffects: () => Promise<void>,
) {
  const role = host.findRole(roleId);
  if (!role) return;
  runInAction(() => {
    role.turn = turn ?? role.turn;
    host.setHighlightRoleId(role.id);
  });
  try {
    await playNestedEffects();
  } finally {
    host.setHighlightRoleId(null);
  }
}

async function playGroup(
  host: BattlePlaybackHost,
  { results }: EffectGroupResultPb,
  speed: SpeedFn,
  playNestedEffects: () => Promise<void>,
) {
  const times = host.shouldPlayAnim() ? MIN_GROUP_MS.shown : MIN_GROUP_MS.skipped;
  const hasAnimEffect = results?.some((result) => result instanceof EffectAnimResultPb);
  await Promise.all([
    playNestedEffects(),
    sleep((hasAnimEffect ? times.withAnimEffect : times.plain) / speed()),
  ]);
}

/** Applies one result to its fighter and shows it. Returns false for an unknown type of result. */
function applyResult(host: BattlePlaybackHost, result: EffectResultPb, speed: SpeedFn): boolean {
  const isShown = host.shouldPlayAnim();
  const change = (roleId: number | null | undefined, apply: (role: BattleRole) => void) => {
    const role = host.findRole(roleId);
    if (role) runInAction(() => apply(role));
    return role;
  };
  const dealDamage = (roleId: number | null | undefined, value: number) => {
    const role = change(roleId, (hit) => (hit.health -= value));
    if (role?.isDefeated && host.mode === 'battle') {
      void playDeath(role, speed, isShown);
      if (isShown && isWholeSideDefeated(host.roles, role.party)) void emphasizeLastHit(role);
    }
    return role;
  };

  if (result instanceof EffectDamageResultPb) {
    const { roleId, value, crit, blocked } = result;
    const role = dealDamage(roleId, value ?? 0);
    if (role && isShown) {
      // If a shield has absorbed all the damage, there is no number.
      if (value) showNumber(crit ? 'critDmg' : 'dmg', speed, role, value);
      if (blocked) showBlock(speed, role);
    }
  } else if (result instanceof EffectDecHealthResultPb) {
    dealDamage(result.roleId, result.value ?? 0);
  } else if (result instanceof EffectHealResultPb) {
    const role = change(result.roleId, (healed) => (healed.health += result.value ?? 0));
    if (role && isShown) showNumber('heal', speed, role, result.value ?? 0);
  } else if (result instanceof EffectAddHealthResultPb) {
    change(result.roleId, (role) => (role.health += result.value ?? 0));
  } else if (result instanceof EffectEnergyResultPb) {
    change(result.roleId, (role) => (role.energy = result.value ?? 0));
  } else if (result instanceof EffectArtifactEnergyResultPb) {
    const artifact = host.findArtifact(result.party);
    if (artifact) runInAction(() => (artifact.energy = result.value ?? 0));
  } else if (result instanceof EffectAddBuffResultPb) {
    const role = change(result.roleId, (holder) => holder.addBuff(result));
    const cfg = role?.buffs.find(({ id }) => id === result.id)?.cfg;
    if (role && cfg?.prompt && isShown) showBuffName(speed, role, cfg.type);
  } else if (result instanceof EffectClearBuffResultPb) {
    const { roleId, buffIds } = result;
    change(roleId, (role) =>
      buffIds?.length ? buffIds.forEach((id) => role.removeBuff(id)) : role.clearBuffs(),
    );
  } else if (result instanceof EffectReviveResultPb) {
    const { roleId, health, energy } = result;
    const role = change(roleId, (risen) => {
      risen.health = health ?? 0;
      risen.energy = energy ?? 0;
    });
    if (role) void playRevival(role, speed, isShown);
    if (role && isShown) showNumber('heal', speed, role, health ?? 0);
  } else if (result instanceof EffectSwapHpResultPb) {
    const { fromId, fromHp, toId, toHp } = result;
    runInAction(() => {
      change(fromId, (role) => (role.health = fromHp ?? 0));
      change(toId, (role) => (role.health = toHp ?? 0));
    });
  } else return false;
  return true;
}
