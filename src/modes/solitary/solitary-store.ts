import { runInAction } from 'mobx';
import { CmdChangeSolitaryResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { heroStore } from '@/hero/hero-store';
import { avatarCfg } from '@/hero/lineup/lineup';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { playerStore } from '@/player/player-store';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { type SavedFighter, mergeFighters, toSavedFighter } from '../saved-fighters';
import {
  SolitaryDataRequest,
  SolitaryDataResponse,
  type SolitaryPb,
  type SolitaryShopItemPb,
} from './messages';
import { SolitaryStageConfig } from './tables/solitary-config';
import { type SolitaryGoods, SolitaryShopConfig } from './tables/solitary-shop';

interface SolitaryFighter extends SavedFighter {
  cfg: HeroCfg;
  level: number;
  isCharacter: boolean;
}

/** Goods with today's limit and the number that the player has bought. */
interface SolitaryOffer {
  cfg: SolitaryGoods;
  limit: number;
  count: number;
}

type Supplies = Pick<SolitaryPb, 'solitaryCoin' | 'heal' | 'energy' | 'poison'>;

interface UpdateOptions {
  /** Whether the record contains all heroes and offers. If so, the store removes those that aren't in the record. */
  isComplete?: boolean;
  /** Whether to update the supplies. False if the response also contains command results: these update the supplies. */
  updateSupplies?: boolean;
  /**
   * Whether to update `claimed`. False after a fight: rewards that the player has claimed since the response arrived
   * would be missing.
   */
  updateClaimed?: boolean;
}

export class SolitaryStore extends FeatureModule {
  /** Empty until the player has chosen the heroes. */
  heroes: readonly SavedFighter[] = [];
  /** The next fight is on floor `stage + 1`. */
  stage = 0;
  /** Floors cleared today. */
  dailyStage = 0;
  /** The highest floor that the player has ever cleared. */
  maxStage = 0;
  /** Ids of the claimed milestones. */
  claimed: readonly number[] = [];
  solitaryCoin = 0;
  /** The remaining supplies of each type. */
  heal = 0;
  energy = 0;
  poison = 0;
  /** Health and energy of the next enemy, from 0 to 1. */
  mobHealthRatio = 0;
  mobEnergyRatio = 0;
  /** For each item in the dungeon shop: today's limit, and how many the player has bought. */
  items: readonly SolitaryShopItemPb[] = [];
  /** The hero that the player has selected for the next fight. */
  selectedId: string | null = null;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.solitary) });
    makeFieldsObservable(
      this,
      'heroes',
      'stage',
      'dailyStage',
      'maxStage',
      'claimed',
      'solitaryCoin',
      'heal',
      'energy',
      'poison',
      'mobHealthRatio',
      'mobEnergyRatio',
      'items',
      'selectedId',
    );
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdChangeSolitaryResultPb) this.setSupplies(result);
      }),
    ];
  }

  protected override async onFetchData() {
    const { solitary } = await this.sendRequest(SolitaryDataRequest.create({}), SolitaryDataResponse);
    this.update(solitary, { isComplete: true });
  }

  protected override onDispose() {
    this.update({}, { isComplete: true });
  }

  private setSupplies({ solitaryCoin, heal, energy, poison }: Supplies) {
    const left = (value: number | null | undefined, before: number) => Math.max(0, value ?? before);
    runInAction(() => {
      this.solitaryCoin = left(solitaryCoin, this.solitaryCoin);
      this.heal = left(heal, this.heal);
      this.energy = left(energy, this.energy);
      this.poison = left(poison, this.poison);
    });
  }

  update(
    record?: Partial<SolitaryPb> | null,
    { isComplete = false, updateSupplies = true, updateClaimed = true }: UpdateOptions = {},
  ) {
    if (!record) return;
    const heroes = (record.heroes ?? []).map(toSavedFighter);
    const items = record.items ?? [];
    runInAction(() => {
      this.stage = record.stage ?? 0;
      this.dailyStage = record.dailyStage ?? 0;
      this.maxStage = record.maxStage ?? 0;
      this.mobHealthRatio = record.mobHealthRatio ?? 0;
      this.mobEnergyRatio = record.mobEnergyRatio ?? 0;
      if (updateClaimed) this.claimed = record.claimed ?? [];
      if (updateSupplies)
        this.setSupplies({
          solitaryCoin: record.solitaryCoin ?? 0,
          heal: record.heal ?? 0,
          energy: record.energy ?? 0,
          poison: record.poison ?? 0,
        });
      this.heroes = isComplete ? heroes : mergeFighters(this.heroes, heroes);
      this.items = isComplete
        ? items
        : [...items, ...this.items.filter(({ id }) => !items.some((item) => item.id === id))];
      if (!this.selected?.healthRatio) this.selectedId = null;
    });
  }

  updateItem(item?: SolitaryShopItemPb | null) {
    if (item) runInAction(() => (this.items = [item, ...this.items.filter(({ id }) => id !== item.id)]));
  }

  addClaimed(id: number) {
    runInAction(() => (this.claimed = [...this.claimed, id].sort((a, b) => a - b)));
  }

  select(id: string) {
    runInAction(() => (this.selectedId = id));
  }

  /** Leaves out heroes that the player no longer has. */
  get fighters(): SolitaryFighter[] {
    return this.heroes.flatMap((member): SolitaryFighter | [] => {
      if (isCharacterHeroId(member.heroId))
        return {
          ...member,
          cfg: avatarCfg(playerStore.avatarId),
          level: playerStore.level,
          isCharacter: true,
        };
      const hero = heroStore.findById(member.heroId);
      return hero ? { ...member, cfg: hero.cfg, level: hero.level, isCharacter: false } : [];
    });
  }

  get hasNextFloor() {
    return resolve(SolitaryStageConfig).contains(this.stage + 1);
  }

  /** The hero for the next fight: the selected one, or the first one with health left. */
  get selected(): SolitaryFighter | null {
    const { fighters } = this;
    return fighters.find(({ heroId }) => heroId === this.selectedId) ?? fighters.find(isAlive) ?? null;
  }

  /**
   * Offers with the most purchases left come first. Among equals, those with the lowest `discount` come first, because
   * they are the cheapest: 0.6 means that 60 % of the price remain.
   */
  get offers(): SolitaryOffer[] {
    const left = ({ limit, count }: SolitaryOffer) => limit - count;
    return resolve(SolitaryShopConfig)
      .cfgs.map((cfg) => {
        const item = this.items.find(({ id }) => id === cfg.id);
        return { cfg, limit: item?.limit ?? 0, count: item?.count ?? 0 };
      })
      .sort((a, b) => left(b) - left(a) || a.cfg.discount - b.cfg.discount);
  }

  /** Shows a red dot if the player can start today's run. */
  get attention() {
    return this.isEnabled && this.loaded && !this.heroes.length;
  }
}

const isAlive = ({ healthRatio }: SavedFighter) => healthRatio > 0;

export const solitaryStore = registerStore('solitaryStore', new SolitaryStore());
