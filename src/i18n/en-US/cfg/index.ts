import { artifact, gearSet, gem, mount } from './belongings';
import { bountyQuest } from './bounty-quest';
import { buff } from './buff';
import { campaignArea } from './campaign-area';
import { event } from './event';
import { gear } from './gear';
import { guildBuff } from './guild-buff';
import { guildLog } from './guild-log';
import { heroBase } from './hero-base';
import { item } from './item';
import { mail } from './mail';
import { map } from './map';
import { name } from './name';
import { npc } from './npc';
import { payment } from './payment';
import { quest } from './quest';
import { skill } from './skills';
import { tile } from './tile';
import { trinket } from './trinket';
import { utils } from './utils';
import { worldBoss } from './world-boss';

/** Names and descriptions of what the game's tables hold, by table and id. */
export const cfg = {
  artifact,
  bountyQuest,
  buff,
  campaignArea,
  event,
  gear,
  gearSet,
  gem,
  guildBuff,
  guildLog,
  heroBase,
  item,
  mail,
  map,
  mount,
  name,
  npc,
  payment,
  quest,
  /** Made when first read, since it needs the tables of the game. */
  get skill() {
    return skill();
  },
  tile,
  trinket,
  utils,
  worldBoss,
};
