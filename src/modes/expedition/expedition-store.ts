import { runInAction } from 'mobx';
import { CmdChangeExpeditionResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { type Difficulty, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { type SavedFighter, mergeFighters, toSavedFighter } from '../saved-fighters';
import {
  ExpeditionDataRequest,
  ExpeditionDataResponse,
  type ExpeditionHeroPb,
  type ExpeditionPb,
  type ExpeditionTargetPb,
} from './messages';
import { stageNumber } from './tables/expedition-stages';

interface ExpeditionResponse {
  expedition?: Partial<ExpeditionPb> | null;
  heroes?: readonly ExpeditionHeroPb[] | null;
  mobs?: readonly ExpeditionTargetPb[] | null;
}

export class ExpeditionStore extends FeatureModule {
  /** Null if no run has started. */
  difficulty: Difficulty | null = null;
  /** The last cleared stage. Before the first fight, it's the first stage's id minus 1, e.g. 1000 for stage 1001. */
  stage = 0;
  /** Stages whose treasure has been claimed. */
  claimed: readonly number[] = [];
  /** The highest stage ever cleared, by difficulty. */
  maxStages: Readonly<Record<string, number>> = {};
  /** The remaining supplies of each type. */
  heal = 0;
  energy = 0;
  revive = 0;
  /** Heroes that have fought in this run. All others are unharmed. */
  heroes: readonly SavedFighter[] = [];
  /** The enemies of all stages. */
  targets: readonly ExpeditionTargetPb[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.expedition) });
    makeFieldsObservable(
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
    this.replaceRun({ expedition: {} });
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

  /** Unlike `update`, always forgets the claimed treasures. */
  replaceRun(response: ExpeditionResponse) {
    runInAction(() => {
      this.claimed = [];
      this.update(response);
    });
  }

  update({ expedition, heroes, mobs }: ExpeditionResponse) {
    if (!expedition) return;
    const { difficulty = null, stage, claimed, maxStages, heal, energy, revive } = expedition;
    const cleared = stage ?? 0;
    // During a run, keep the claims in the store, because the response might be older than the last claim. When a new
    // run starts, remove them: its stages have the same ids, but their treasures haven't been claimed yet.
    const isSameRun = difficulty !== null && difficulty === this.difficulty && cleared >= this.stage;
    runInAction(() => {
      this.difficulty = difficulty;
      this.stage = cleared;
      this.setClaimed([...(isSameRun ? this.claimed : []), ...(claimed ?? [])]);
      this.maxStages = maxStages ?? {};
      this.setSupplies({ heal: heal ?? 0, energy: energy ?? 0, revive: revive ?? 0 });
      this.heroes = (heroes ?? []).map(toSavedFighter);
      this.targets = mobs ?? [];
    });
  }

  updateHero(hero?: ExpeditionHeroPb | null) {
    if (hero) runInAction(() => (this.heroes = mergeFighters(this.heroes, [toSavedFighter(hero)])));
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

  /** The highest stage number ever cleared in any difficulty. */
  get maxStage() {
    return Math.max(0, ...Object.values(this.maxStages).map(stageNumber));
  }

  /** Shows a red dot if the player can start a run. */
  get attention() {
    return this.isEnabled && this.loaded && this.difficulty === null;
  }
}

export const expeditionStore = registerStore('expeditionStore', new ExpeditionStore());
