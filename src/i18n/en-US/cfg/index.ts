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

/** Names and descriptions of heroes, items and so on, by id. */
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
  /** Created on first access, because it reads the tables of all skills. */
  get skill() {
    return skill();
  },
  tile,
  trinket,
  utils,
  worldBoss,
};
