import { runInAction } from 'mobx';
import { CmdChangeExpeditionResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { type Difficulty, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { type RunMember, mergeMembers, toRunMember } from '../run-members';
import {
  ExpeditionDataRequest,
  ExpeditionDataResponse,
  type ExpeditionHeroPb,
  type ExpeditionPb,
  type ExpeditionTargetPb,
} from './messages';
import { stageNumber } from './tables/expedition-stages';

/** A reply that tells how a run stands. */
interface RunReply {
  expedition?: Partial<ExpeditionPb> | null;
  heroes?: readonly ExpeditionHeroPb[] | null;
  mobs?: readonly ExpeditionTargetPb[] | null;
  /** Where there are any, they tell how many supplies are left. */
  results?: object | null;
}

/** How far the player has come on an expedition, and in which state. */
export class ExpeditionStore extends FeatureModule {
  /** None while no run was begun. */
  difficulty: Difficulty | null = null;
  /** The last one cleared; before the first it is one below it. */
  stage = 0;
  /** Stages whose treasure was taken, by rising number. */
  claimed: readonly number[] = [];
  /** By difficulty, the highest stage ever cleared. */
  maxStages: Readonly<Record<string, number>> = {};
  heal = 0;
  energy = 0;
  revive = 0;
  /** Those who have fought; all others are fresh. */
  heroes: readonly RunMember[] = [];
  /** The defenders of all stages. */
  targets: readonly ExpeditionTargetPb[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.expedition) });
    observed(
      this,
      'difficulty',
      'stage',
      'claimed',
      'maxStages',
      'heal',
      'energy',
      'revive',
      'heroes',
      'targets',
    );
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdChangeExpeditionResultPb) this.setSupplies(result);
      }),
    ];
  }

  protected override async onFetchData() {
    this.update(await this.sendRequest(ExpeditionDataRequest.create({}), ExpeditionDataResponse));
  }

  protected override onDispose() {
    this.begin({ expedition: {} });
  }

  private setSupplies({
    heal,
    energy,
    revive,
  }: Pick<CmdChangeExpeditionResultPb, 'heal' | 'energy' | 'revive'>) {
    runInAction(() => {
      this.heal = heal ?? this.heal;
      this.energy = energy ?? this.energy;
      this.revive = revive ?? this.revive;
    });
  }

  /** A new run has all its treasures still before it. */
  begin(response: RunReply) {
    runInAction(() => {
      this.claimed = [];
      this.update(response);
    });
  }

  update({ expedition, heroes, mobs, results }: RunReply) {
    if (!expedition) return;
    const { difficulty = null, stage, claimed, maxStages, heal, energy, revive } = expedition;
    const cleared = stage ?? 0;
    // Every run has stages of the same numbers. Within one, an answer may be older than the last claim.
    const goesOn = difficulty !== null && difficulty === this.difficulty && cleared >= this.stage;
    runInAction(() => {
      this.difficulty = difficulty;
      this.stage = cleared;
      this.setClaimed([...(goesOn ? this.claimed : []), ...(claimed ?? [])]);
      this.maxStages = maxStages ?? {};
      if (!results) this.setSupplies({ heal: heal ?? 0, energy: energy ?? 0, revive: revive ?? 0 });
      this.heroes = (heroes ?? []).map(toRunMember);
      this.targets = mobs ?? [];
    });
  }

  updateHero(hero?: ExpeditionHeroPb | null) {
    if (hero) runInAction(() => (this.heroes = mergeMembers(this.heroes, [toRunMember(hero)])));
  }

  addClaimed(stageId: number) {
    this.setClaimed([...this.claimed, stageId]);
  }

  private setClaimed(ids: readonly number[]) {
    runInAction(() => (this.claimed = [...new Set(ids)].sort((a, b) => a - b)));
  }

  findHero(id: string) {
    return this.heroes.find(({ heroId }) => heroId === id);
  }

  /** The highest stage ever cleared, in whichever difficulty. */
  get maxStage() {
    return Math.max(0, ...Object.values(this.maxStages).map(stageNumber));
  }

  /** A run can be begun. */
  get attention() {
    return this.isEnabled && this.loaded && this.difficulty === null;
  }
}

export const expeditionStore = registerStore('expeditionStore', new ExpeditionStore());
