import { runInAction } from 'mobx';
import { prefersLessMotion } from '@/core/device-class';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { battleStore } from '../battle-store';
import { sortRolesByPos } from '../formation';
import type { BattleRole } from '../model/battle-role';
import { BattleState } from '../model/battle-state';
import { resetRoleVisual } from '../model/card-animation';
import { waitForCards } from '../model/wait-for-cards';
import { decorativeBattle } from './decorative-battle';
import {
  IDLE_ROLE_HEALTH,
  type IdleScene,
  buildIdleScene,
  fillIdleAllies,
  idleSceneParty,
  idleSceneRoles,
  pickReplacementHero,
  spawnIdleEnemy,
} from './display-roles';
import { CARDS_TIMEOUT_MS, playIdleAttack } from './idle-attack';

const START_DELAY_MS = 200;
const STEP_MS = 400;
const SKIPPED_STEP_MS = 600;
/** Only the first fighter in the player's party can deal critical hits. */
const CRIT_CHANCE = 0.15;

/** An attack on the enemy deals `enemyDamage`, an attack on the player's fighters `characterDamage`. */
export function rollIdleDamage(random = Math.random) {
  const roll = (low: number, high: number) =>
    Math.max(1, Math.round((IDLE_ROLE_HEALTH * (low + random() * (high - low))) / 100));
  const characterDamage = roll(5, 8);
  return { characterDamage, enemyDamage: roll(8, 12) };
}

export const idleStepDelay = (lastStepMs: number, skipped: boolean) =>
  skipped ? SKIPPED_STEP_MS : Math.max(0, STEP_MS - lastStepMs);

/** Replaces defeated fighters with other heroes of the player. If there are no others, the same fighters return. */
function replaceDefeated(scene: IdleScene) {
  for (const role of idleSceneParty(scene)) {
    if (!role.isDefeated) continue;
    const hero = pickReplacementHero(idleSceneParty(scene));
    role.anim.disposeAll();
    runInAction(() => {
      if (hero) Object.assign(role, { cfgId: hero.cfgId, level: hero.level });
      Object.assign(role, { health: role.maxHealth, energy: role.initEnergy, buffs: [] });
    });
    resetRoleVisual(role);
  }
}

/** Plays the endless battle on the campaign page. If the player wants less motion, nobody attacks. */
export class IdleBattleLoop {
  private scene: IdleScene;
  private generation = 0;

  constructor(private readonly enemies: readonly HeroCfg[]) {
    this.scene = buildIdleScene(enemies);
  }

  start() {
    const generation = ++this.generation;
    void this.run(() => generation === this.generation);
  }

  stop() {
    this.generation++;
    decorativeBattle.stop();
  }

  private async run(current: () => boolean) {
    await sleep(START_DELAY_MS);
    if (!current()) return;
    this.scene = fillIdleAllies(this.scene);
    decorativeBattle.start(idleSceneRoles(this.scene));
    const shouldContinue = () => current() && decorativeBattle.playing;
    while (current()) {
      const startedAt = Date.now();
      let fought = false;
      // Remove battles that weren't on the battle page, such as skipped ones. The battle page removes all others.
      if (battleStore.state === BattleState.finished) battleStore.endBattle();
      try {
        fought = shouldContinue() && !prefersLessMotion() && (await this.step(shouldContinue));
      } catch (error) {
        logger.warn('Idle battle error', error);
      }
      await sleep(idleStepDelay(Date.now() - startedAt, !fought));
    }
  }

  /** Every fighter attacks once. Returns false if the cards aren't on the screen. */
  private async step(shouldContinue: () => boolean) {
    this.scene = fillIdleAllies(this.scene);
    replaceDefeated(this.scene);
    if (this.scene.enemy.isDefeated) this.nextEnemy();
    decorativeBattle.syncRoles(idleSceneRoles(this.scene));
    if (!(await waitForCards(idleSceneRoles(this.scene), CARDS_TIMEOUT_MS, shouldContinue))) return false;

    const { characterDamage, enemyDamage } = rollIdleDamage();
    const party = sortRolesByPos(idleSceneParty(this.scene));
    for (const [index, attacker] of party.entries()) {
      if (!shouldContinue()) return true;
      const crit = index === 0 && Math.random() < CRIT_CHANCE;
      await playIdleAttack(attacker, this.scene.enemy, enemyDamage, crit, shouldContinue);
      if (this.scene.enemy.isDefeated && shouldContinue()) this.nextEnemy();
    }
    const target: BattleRole | undefined = party.find(({ isDefeated }) => !isDefeated);
    if (target && shouldContinue())
      await playIdleAttack(this.scene.enemy, target, characterDamage, false, shouldContinue);
    return true;
  }

  private nextEnemy() {
    const { enemy } = this.scene;
    enemy.anim.close();
    this.scene = { ...this.scene, enemy: spawnIdleEnemy(this.enemies, enemy.cfgId) };
    decorativeBattle.syncRoles(idleSceneRoles(this.scene));
  }
}
