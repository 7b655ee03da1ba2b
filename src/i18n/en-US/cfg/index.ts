import type { NameDescs, Names, QuestTexts } from '@/i18n-shared/records';
import { artifact, gearSet, gem, mount } from './belongings';
import { buff } from './buff';
import { event } from './event';
import { guildLog } from './guild-log';
import { item } from './item';
import { mail } from './mail';
import { map } from './map';
import { npc } from './npc';
import { payment } from './payment';
import { campaignArea } from './places';
import { skill } from './skills';
import { utils } from './utils';

const none: Names = {};

/** Names and descriptions of what the game's tables hold, by table and id. */
export const cfg = {
  artifact,
  bountyQuest: none,
  buff,
  campaignArea,
  event,
  gear: none,
  gearSet,
  gem,
  guildBuff: none,
  guildLog,
  heroBase: none,
  item,
  mail,
  map,
  mount,
  name: { names: [] as string[], prefixes: [] as string[] },
  npc,
  payment,
  quest: {} as Readonly<Record<number, QuestTexts | undefined>>,
  skill,
  tile: {} as NameDescs,
  trinket: none,
  utils,
  worldBoss: {} as NameDescs,
};
