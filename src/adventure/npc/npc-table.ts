import { ConfigTable } from '@/core/config-table';
import { DAY_MS } from '@/core/time-units';
import { cmdAddItem, cmdAddMount, cmdCond, cmdGold, cmdGoldExp, cmdQuestItemDrop } from '@/rules/commands';
import {
  condNot,
  condOr,
  condQuestAcceptable,
  condQuestActive,
  condQuestClaimed,
  condQuestClaimedOtherUnfinished,
  condQuestFinished,
  condQuestNotClaimed,
  condQuestStarted,
  condQuestStartedNotOther,
} from '@/rules/conditions';
import { finalizeNpcCfgs } from './attack-extras';
import { type NpcBuilder, defineMob, defineNpc, defineObj } from './npc-builder';
import { type NpcCfg, npcGroupId } from './npc-cfg';
import { npcRespawn } from './npc-respawn';

const CRAB = 240_305;

/** All NPCs by id, including objects and events. The comment above each one is its name in the game. */
const DEFINITIONS: Readonly<Record<number, () => Pick<NpcBuilder, 'build'>>> = {
  // Event: Waking from a Dream
  100_001: () => defineNpc().at(90_003, condQuestAcceptable(1_001_001)),
  // Villager
  100_002: () => defineNpc().at(90_003, condQuestAcceptable(1_001_002)).at(90_005),
  // Elder
  100_003: () => defineNpc().at(90_001),
  // Fisherman
  100_004: () => defineNpc().at(90_004),
  // Event: Investigate the Cave
  100_005: () => defineObj().at(90_028, condQuestStartedNotOther(1_001_008, 1_001_009)),
  // Horse Dealer
  100_006: () =>
    defineNpc()
      .at(90_002)
      .buy(
        [10_001, 10_002].map((mount) => [[cmdAddMount(mount)], [cmdGold(-1)]]),
        condQuestClaimed(4_000_001),
      ),
  // Captain
  100_007: () => defineNpc().at(90_029).travel(40_038, condQuestStarted(1_001_012)).at(40_038).travel(90_029),
  // Lost Little Sea Turtle
  100_008: () => defineObj().at(90_024, condQuestActive(5_000_001)).interact(100_008),
  // Tide Crab
  100_009: () =>
    defineMob()
      .icon('crab1')
      .attack(CRAB, 40)
      .gain(cmdGoldExp(40, 24), cmdQuestItemDrop(3_000_001, 50_001, 5, 0.6))
      .atN(90_015, 3)
      .atN(90_016, 2)
      .atN(90_017, 4)
      .atN(90_018, 3)
      .atN(90_019, 6)
      .atN(90_020, 2)
      .atN(90_021, 4)
      .atN(90_022, 5)
      .atN(90_023, 6)
      .atN(90_024, 2)
      .atN(90_026, 5)
      .atN(90_030, 3),
  // Cave Crab
  100_010: () =>
    defineMob().icon('crab2').attack(CRAB, 40).gain(cmdGoldExp(40, 24)).atN(90_027, 6).atN(90_028, 5),
  // Glazed Giant Crab. Once its quest is finished, it returns a day after each defeat.
  100_011: () =>
    defineNpc()
      .visible(
        condOr(
          condQuestClaimedOtherUnfinished(1_001_008, 1_001_010),
          npcRespawn(DAY_MS, condQuestFinished(1_001_010)),
        ),
      )
      .at(90_028)
      .attack(CRAB, 45)
      .when(condQuestActive(1_001_010))
      .gain(cmdGoldExp(120, 72), cmdCond(condNot(condQuestActive(1_001_010)), cmdAddItem(CRAB, 1))),
  // Pirate
  100_012: () =>
    defineMob()
      .icon('pirate1')
      .attack(CRAB, 40)
      .gain(cmdGoldExp(40, 24), cmdQuestItemDrop(4_000_001, 50_003, 4, 0.6))
      .atN(90_007, 3)
      .atN(90_008, 4)
      .atN(90_009, 5)
      .atN(90_010, 6)
      .atN(90_011, 4)
      .atN(90_012, 5)
      .atN(90_013, 3)
      .atN(90_014, 5),
  // Pirate Captain
  100_013: () => defineNpc().icon('pirate2').at(90_014).attack(CRAB, 40).gain(cmdGoldExp(80, 48)),
  // Gilly
  100_014: () => defineNpc().at(90_002),
  // Wanted Poster
  100_015: () => defineNpc().at(90_002, condQuestNotClaimed(2_000_001)),
  // Gluttonous Hein
  100_016: () => defineNpc().at(90_002),
  // Kane
  100_020: () => defineNpc().at(100_003),
};

export class NpcConfigTable extends ConfigTable<number, readonly NpcCfg[]> {
  private built?: ReadonlyMap<number, readonly NpcCfg[]>;

  protected createKeys() {
    return Object.keys(DEFINITIONS).map(Number);
  }
  protected createConfig(cfgId: number) {
    this.built ??= new Map(
      finalizeNpcCfgs(this.keys.map((key) => DEFINITIONS[key]!().build(key))).map((npcs, index) => [
        this.keys[index]!,
        npcs,
      ]),
    );
    return this.built.get(cfgId)!;
  }
}

export class NpcConfigService {
  private readonly table = new NpcConfigTable();

  /** Returns the configuration of each instance of an NPC. An NPC can have several, for example on different tiles. */
  cfgs(cfgId: number): readonly NpcCfg[] {
    return this.table.tryCfg(cfgId) ?? [];
  }
  tryCfgById(npcId: number) {
    return this.cfgs(npcGroupId(npcId)).find((npc) => npc.npcId === npcId);
  }
  /** Only for ids from the configuration: these NPCs always exist. */
  cfgById(npcId: number) {
    return this.tryCfgById(npcId)!;
  }
  allNpcCfgs() {
    return this.table.cfgs.flat();
  }
}
