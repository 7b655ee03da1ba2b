import type { Translator } from '@/i18n-shared';
import { AssetType, AuctionEndReason, type Quality, ShareType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { ChatRecord, type SharedThing } from '../chat/chat-record';
import { ChatPb } from '../chat/messages';

/** What of a message a card shows. */
export type ShareChatRecord = Pick<ChatRecord, 'share' | 'message'>;

/** From one of the references that posts keep of what they show. */
export const toShareChatRecord = (ref: Partial<ChatPb>): ShareChatRecord =>
  new ChatRecord(ChatPb.create(ref));

const ASSET_TYPES: { readonly [type in ShareType]?: AssetType } = {
  [ShareType.identifiedGear]: AssetType.identifiedGear,
  [ShareType.auctionListing]: AssetType.identifiedGear,
  [ShareType.hero]: AssetType.hero,
  [ShareType.mount]: AssetType.mount,
  [ShareType.trinket]: AssetType.trinket,
};

/** The shared thing as an asset; null for what is none, and for what only a newer version knows. */
export function sharedAsset({ type, cfgId, quality }: SharedThing): AssetEntry | null {
  const assetType = ASSET_TYPES[type!];
  if (assetType === undefined || !cfgId) return null;
  const asset = { type: assetType, cfgId, ...(quality !== null && { quality }) };
  return AssetHelper.tryAssetCfg(asset) && asset;
}

/** The quality that the card names, or else that of the thing's row. */
export function shareQuality(share: SharedThing): Quality | null {
  const asset = sharedAsset(share);
  return share.quality ?? (asset && AssetHelper.getAssetCfg(asset).quality);
}

export const shareTypeLabel = (t: Translator, type: ShareType | null) =>
  t.ui.share.type[ShareType[type!] ?? ''] ?? t.ui.share.label;

/** Invitations are named by the server; without a name it writes a mark of its own. */
const SERVER_MARK = '[Share:';

export function shareCardTitle(t: Translator, { share, message }: ShareChatRecord) {
  const type = share?.type ?? null;
  if (type === ShareType.teamArenaInvite) return t.ui.share.cardTitle.teamArenaInvite;
  const named = message.trim();
  if (type === ShareType.guildInvite && named && !named.startsWith(SERVER_MARK)) return named;
  const asset = share && sharedAsset(share);
  return (asset && AssetHelper.getAssetName(t, asset)) || shareTypeLabel(t, type);
}

export const shareUnavailableText = ({ ui }: Translator, reason?: AuctionEndReason | null) =>
  ui.share.unavailable[AuctionEndReason[reason!] ?? ''] ?? ui.share.unavailable.notFound;
