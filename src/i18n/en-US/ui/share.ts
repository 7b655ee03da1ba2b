/*
 * Words the sharing flow: choosing a channel or friend, the title and type of what is shared, and
 * why it can't be opened or joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import { allowAnyKey } from '@/i18n-shared/text-tables';

/**
 * The tables are looked up by a code, so the keys must match the codes callers pass: full gives
 * "This guild is full" and sold gives "Already sold". "Expired" on its own is a general label,
 * while unavailable.expired speaks of a listing.
 */
export const share = {
  cardTitle: allowAnyKey({
    teamArenaInvite: 'Team Arena Invite',
  }),
  channelPicker: 'Share with',
  expired: 'Expired',
  expiresAt: createTemplate('Expires {1}'),
  friendSearch: 'Search friends',
  friendsEmpty: 'No friends found',
  goView: 'View',
  joinReason: allowAnyKey({
    alreadyMember: 'You already belong to a guild',
    conditionNotMet: "You don't meet the guild's requirements",
    full: 'This guild is full',
    notRecruiting: "This guild isn't recruiting",
  }),
  label: 'Share',
  success: 'Shared',
  type: allowAnyKey({
    auctionListing: 'Auction Listing',
    guildInvite: 'Guild Invite',
    hero: 'Hero',
    identifiedGear: 'Identified Gear',
    mount: 'Mount',
    teamArenaInvite: 'Team Arena Invite',
    trinket: 'Trinket',
  }),
  unavailable: allowAnyKey({
    delisted: 'This listing has been withdrawn',
    destroyed: 'This item no longer exists',
    expired: 'This listing has expired',
    notFound: "This can't be found anymore",
    sold: 'Already sold',
  }),
};
