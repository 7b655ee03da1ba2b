/*
 * Connects the translated enum tables with their enums, and uses this to convert text paths with
 * member names into paths with numbers. The type of the map requires an entry for each table in
 * `t.enum`, so a new table without its enum doesn't compile.
 */
import * as protoEnums from '@/proto-enums';
import type { LocaleTable } from './locale-table';

type Members = Readonly<Record<string, string | number>>;

/** The enum for each table in `t.enum`. For example, `t.enum.shopType` contains the texts for `ShopType`. */
export const ENUM_OF_TABLE: Readonly<Record<keyof LocaleTable['enum'], Members>> = {
  assetType: protoEnums.AssetType,
  attribute: protoEnums.Attribute,
  attrSource: protoEnums.AttrSource,
  authProvider: protoEnums.AuthProvider,
  chatChannel: protoEnums.ChatChannel,
  claimStatus: protoEnums.ClaimStatus,
  classType: protoEnums.ClassType,
  cmdSource: protoEnums.CmdSource,
  communityMediaStatus: protoEnums.CommunityMediaStatus,
  condType: protoEnums.CondType,
  contactType: protoEnums.ContactType,
  difficulty: protoEnums.Difficulty,
  error: protoEnums.ErrorCode,
  eventCategory: protoEnums.EventCategory,
  factionType: protoEnums.FactionType,
  featureType: protoEnums.FeatureType,
  gearType: protoEnums.GearType,
  guildPosition: protoEnums.GuildPosition,
  httpStatus: protoEnums.HttpStatus,
  itemUseType: protoEnums.ItemUseType,
  leaderboardType: protoEnums.LeaderboardType,
  lineupType: protoEnums.LineupType,
  mailStatus: protoEnums.MailStatus,
  menuType: protoEnums.MenuType,
  paymentStatus: protoEnums.PaymentStatus,
  privilegeType: protoEnums.PrivilegeType,
  quality: protoEnums.Quality,
  reportType: protoEnums.TextCheckType,
  shopType: protoEnums.ShopType,
  summonType: protoEnums.SummonType,
};

/** Converts "shopType.arena" to "shopType.3". Texts can contain either form. */
export function enumPath(path: string) {
  const [table = '', member = '', ...rest] = path.split('.');
  // Paths outside the enum tables stay as they are, and so do those whose member is missing or
  // already a number. `Object.hasOwn` ignores inherited keys such as "constructor".
  if (!Object.hasOwn(ENUM_OF_TABLE, table) || /^-?\d*$/.test(member)) return path;
  const members = ENUM_OF_TABLE[table as keyof LocaleTable['enum']];
  const value = Object.hasOwn(members, member) ? members[member] : undefined;
  // An unknown member keeps its name. `??` also preserves the value 0, which `||` would replace.
  // Further segments stay: "shopType.arena.name" becomes "shopType.3.name".
  return [table, value ?? member, ...rest].join('.');
}
