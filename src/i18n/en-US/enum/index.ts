import { cmdSource } from './cmd-source';
import { condType } from './cond-type';
import { error } from './error';
import {
  featureType,
  leaderboardType,
  privilegeType,
  difficulty,
  eventCategory,
  claimStatus,
  menuType,
} from './features';
import { attribute, attrSource, classType, factionType, quality, lineupType } from './heroes';
import { httpStatus } from './http-status';
import { assetType, gearType, itemUseType, shopType, summonType, paymentStatus } from './items';
import {
  authProvider,
  chatChannel,
  communityMediaStatus,
  contactType,
  guildPosition,
  mailStatus,
  reportType,
} from './social';

/** Texts for enum values. For example, `quality[Quality.epic]` is "Epic". */
export const enumSection = {
  assetType,
  attribute,
  attrSource,
  authProvider,
  chatChannel,
  claimStatus,
  classType,
  cmdSource,
  communityMediaStatus,
  condType,
  contactType,
  difficulty,
  error,
  eventCategory,
  factionType,
  featureType,
  gearType,
  guildPosition,
  httpStatus,
  itemUseType,
  leaderboardType,
  lineupType,
  mailStatus,
  menuType,
  paymentStatus,
  privilegeType,
  quality,
  reportType,
  shopType,
  summonType,
};
