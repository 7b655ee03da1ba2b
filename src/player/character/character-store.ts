import { compareStructural, runInAction } from 'mobx';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { mountStore } from '@/inventory/mount/mount-store';
import { GEAR_TYPE_LIST, GearType } from '@/proto-enums';
import { playerStore } from '../player-store';
import { PlayerLevelConfig } from '../tables/player-level';
import { CharacterService } from './character-service';
import { CharacterDataRequest, CharacterDataResponse, type CharacterPb } from './messages';
import { type CharacterPoints, NO_POINTS, pointsOf, totalPoints } from './points';

type Slots = { readonly [slot in GearType]?: string };

/** Speed without a mount. */
const WALKING_SPEED = 100;
/** Duration of a step on the map without a mount. */
const WALKING_STEP_MS = 1200;

const slotsOf = (idOf: (slot: GearType) => string | null | undefined): Slots =>
  Object.fromEntries(GEAR_TYPE_LIST.map((slot) => [slot, idOf(slot) || undefined]));

export class CharacterStore extends FeatureModule {
  tileId = 0;
  points: CharacterPoints = NO_POINTS;
  /** Includes changes that the player hasn't saved yet. */
  tempPoints: CharacterPoints = NO_POINTS;
  skills: readonly number[] = [];
  /** Id of the mount, not its `cfgId`. */
  mount: string | null = null;
  /** The `cfgId` of the trinket. */
  trinket: number | null = null;
  private slots: Slots = {};

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'tileId', 'points', 'tempPoints', 'skills', 'mount', 'trinket', 'slots');
  }

  get maxAttrPoints() {
    const levels = resolve(PlayerLevelConfig);
    return (levels.tryCfg(playerStore.level) ?? levels.getByExp(playerStore.exp)).attrPoint;
  }
  get tempAvailableAttrPoints() {
    return this.maxAttrPoints - totalPoints(this.tempPoints);
  }
  get hasTempAttrChanges() {
    return !compareStructural(this.points, this.tempPoints);
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdMoveToResultPb && result.data?.tileId) this.setTileId(result.data.tileId);
      }),
    ];
  }

  protected override async onFetchData() {
    const { character } = await this.sendRequest(CharacterDataRequest.create({}), CharacterDataResponse);
    if (character) this.update(character);
  }

  protected override onDispose() {
    this.update({});
    this.resetTempAttrs();
  }

  /** Fields that are missing in the record are reset. */
  update(record: CharacterPb) {
    const points = pointsOf(record);
    runInAction(() => {
      this.tileId = record.tileId ?? 0;
      // Keep unsaved changes unless the saved points have changed.
      if (!compareStructural(points, this.points)) this.tempPoints = points;
      this.points = points;
      this.skills = record.skills ?? [];
      this.mount = record.mount || null;
      this.trinket = record.trinket || null;
      this.slots = slotsOf((slot) => record[GearType[slot] as keyof typeof GearType]);
    });
  }

  /** Clamps the value to the available points. */
  setTempAttr(name: keyof CharacterPoints, value: number) {
    const current = this.tempPoints[name];
    const highest = Math.min(this.maxAttrPoints, current + Math.max(0, this.tempAvailableAttrPoints));
    const points = Math.max(0, Math.min(value, highest));
    runInAction(() => (this.tempPoints = { ...this.tempPoints, [name]: points }));
  }
  resetTempAttrs() {
    runInAction(() => (this.tempPoints = this.points));
  }
  async saveAttrs() {
    const { tempPoints } = this;
    if (await CharacterService.attrUpdate(tempPoints))
      runInAction(() => (this.points = this.tempPoints = tempPoints));
  }

  /** Returns the ids of the equipped gear, in the order of the slots. */
  getGears() {
    return GEAR_TYPE_LIST.flatMap((slot) => this.slots[slot] ?? []);
  }
  /** Returns the id of the gear in this slot. */
  getGear(slot: GearType) {
    return this.slots[slot] ?? null;
  }

  /** Replaces all equipment. Ignores gear that the player no longer owns. */
  setEquipment(gearIds: readonly string[], mount: string | null, trinket: number | null) {
    const idBySlot = new Map(
      gearIds.flatMap((id) => {
        // Gear that is already equipped stays in its slot, even if the bag hasn't loaded yet.
        const slot =
          identifiedGearStore.findById(id)?.slot ?? GEAR_TYPE_LIST.find((type) => this.slots[type] === id);
        return slot === undefined ? [] : [[slot, id]];
      }),
    );
    runInAction(() => {
      this.slots = slotsOf((slot) => idBySlot.get(slot));
      this.mount = mount;
      this.trinket = trinket;
    });
  }

  setMount(mount: string | null) {
    runInAction(() => (this.mount = mount || null));
  }
  setTrinket(trinket: number | null) {
    runInAction(() => (this.trinket = trinket || null));
  }
  setSkills(skills: readonly number[]) {
    runInAction(() => (this.skills = skills));
  }
  setTileId(tileId: number) {
    runInAction(() => (this.tileId = tileId));
  }

  /** Milliseconds per step on the map. */
  getMoveDelay() {
    const mountSpeed = mountStore.findById(this.mount)?.cfg.speed ?? 0;
    return (WALKING_STEP_MS * WALKING_SPEED) / (mountSpeed / 2 + WALKING_SPEED);
  }
}

export const characterStore = registerStore('characterStore', new CharacterStore());
