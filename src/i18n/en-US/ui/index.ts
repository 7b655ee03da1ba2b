/*
 * Assembles the separate text sections into one ui object, so a reader reaches a string by section
 * and then by key: ui.bounty.quest.limit gives "Active Quest Limit". Hyphenated module names
 * become camelCase here, as with battle-pass and battlePass. The sections do no work of their own
 * at this level; they are imported and passed on unchanged.
 */
import { adventure } from './adventure';
import { arena } from './arena';
import { artifact } from './artifact';
import { attr } from './attr';
import { auction } from './auction';
import { auth } from './auth';
import { bag } from './bag';
import { battle } from './battle';
import { battlePass } from './battle-pass';
import { bounty } from './bounty';
import { campaign } from './campaign';
import { capacity } from './capacity';
import { character } from './character';
import { chat } from './chat';
import { community } from './community';
import { comp } from './comp';
import { contact } from './contact';
import { error } from './error';
import { event } from './event';
import { expedition } from './expedition';
import { gear } from './gear';
import { guild } from './guild';
import { hero } from './hero';
import { home } from './home';
import { item } from './item';
import { lineup } from './lineup';
import { locale } from './locale';
import { mail } from './mail';
import { main } from './main';
import { mount } from './mount';
import { paidTrack } from './paid-track';
import { payment } from './payment';
import { player } from './player';
import { release } from './release';
import { season } from './season';
import { settings } from './settings';
import { share } from './share';
import { solitary } from './solitary';
import { store } from './store';
import { summon } from './summon';
import { sys } from './sys';
import { teamArena } from './team-arena';
import { theme } from './theme';
import { tower } from './tower';
import { travel } from './travel';
import { treasure } from './treasure';
import { trial } from './trial';
import { trinket } from './trinket';
import { verifyCode } from './verify-code';
import { vip } from './vip';
import { wheel } from './wheel';
import { word } from './word';
import { worldBoss } from './world-boss';

/**
 * Shorthand properties make the import name the public key, so renaming an import also moves its
 * texts to another path. A new section needs both an import and an entry here, or it can't be
 * reached through ui. Sections are nested, not spread, because keys such as helpTips and label
 * occur in several of them and would overwrite one another.
 */
export const ui = {
  adventure,
  arena,
  artifact,
  attr,
  auction,
  auth,
  bag,
  battle,
  battlePass,
  bounty,
  campaign,
  capacity,
  character,
  chat,
  community,
  comp,
  contact,
  error,
  event,
  expedition,
  gear,
  guild,
  hero,
  home,
  item,
  lineup,
  locale,
  mail,
  main,
  mount,
  paidTrack,
  payment,
  player,
  release,
  season,
  settings,
  share,
  solitary,
  store,
  summon,
  sys,
  teamArena,
  theme,
  tower,
  travel,
  treasure,
  trial,
  trinket,
  verifyCode,
  vip,
  wheel,
  word,
  worldBoss,
};
