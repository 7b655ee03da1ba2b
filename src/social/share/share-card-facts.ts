/*
 * Derives the title, quality and labels of a share from plain data, without rendering anything.
 * `sharedAsset` is the base: it turns a share into an asset only if the config exists, and the
 * quality and title functions build on it.
 */
import type { Translator } from '@/i18n-shared';
import { AssetType, AuctionEndReason, type Quality, ShareType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { ChatRecord, type SharedContent } from '../chat/chat-record';
import { ChatPb } from '../chat/messages';

export type ShareChatRecord = Pick<ChatRecord, 'share' | 'message'>;

/** Converts an attachment of a community post to a record that `ShareCard` can show. */
export const toShareChatRecord = (ref: Partial<ChatPb>): ShareChatRecord =>
  new ChatRecord(ChatPb.create(ref));

/**
 * An auction listing is shown as the gear that it sells. Types without an entry make `sharedAsset`
 * return null.
 */
const ASSET_TYPES: { readonly [type in ShareType]?: AssetType } = {
  [ShareType.identifiedGear]: AssetType.identifiedGear,
  [ShareType.auctionListing]: AssetType.identifiedGear,
  [ShareType.hero]: AssetType.hero,
  [ShareType.mount]: AssetType.mount,
  [ShareType.trinket]: AssetType.trinket,
};

/** Returns null for invitations, and for assets that this version of the client doesn't support. */
export function sharedAsset({ type, cfgId, quality }: SharedContent): AssetEntry | null {
  const assetType = ASSET_TYPES[type!];
  if (assetType === undefined || !cfgId) return null;
  const asset = { type: assetType, cfgId, ...(quality !== null && { quality }) };
  return AssetHelper.tryAssetCfg(asset) && asset;
}

/**
 * The quality sent with the share wins. The config is only a fallback, and `getAssetCfg` is
 * reached only for assets that `sharedAsset` has already looked up.
 */
export function shareQuality(share: SharedContent): Quality | null {
  const asset = sharedAsset(share);
  return share.quality ?? (asset && AssetHelper.getAssetCfg(asset).quality);
}

/**
 * The enum's reverse mapping gives the key of the text. An unknown value such as 99 has no key and
 * gets the generic share label.
 */
export const shareTypeLabel = (t: Translator, type: ShareType | null) =>
  t.ui.share.type[ShareType[type!] ?? ''] ?? t.ui.share.label;

/** If a shared card has no message, the server sends a placeholder, e.g. "[Share:4]". */
const PLACEHOLDER_START = '[Share:';

/**
 * A guild invite uses its trimmed message as the title, so " Night Owls " becomes "Night Owls". A
 * blank message or "[Share:4]" falls through to the type label, because guild invites have no
 * asset.
 */
export function shareCardTitle(t: Translator, { share, message }: ShareChatRecord) {
  const type = share?.type ?? null;
  if (type === ShareType.teamArenaInvite) return t.ui.share.cardTitle.teamArenaInvite;
  if (type === ShareType.guildInvite) {
    const guildName = message.trim();
    if (guildName && !guildName.startsWith(PLACEHOLDER_START)) return guildName;
  }
  const asset = share && sharedAsset(share);
  return (asset && AssetHelper.getAssetName(t, asset)) || shareTypeLabel(t, type);
}

/**
 * A missing or unknown reason gives the `notFound` text.
 */
export const shareUnavailableText = ({ ui }: Translator, reason?: AuctionEndReason | null) =>
  ui.share.unavailable[AuctionEndReason[reason!] ?? ''] ?? ui.share.unavailable.notFound;
