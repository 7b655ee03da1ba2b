/*
 * Draws the card for shared content, with its icon, title, type, price and expiry. `ShareCard`
 * takes the share from a chat record and passes it to small components, which fall back or render
 * nothing where data is missing. A tap imports the result module and hands it the share, so the
 * card itself never requests the content.
 */
import { Share2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { recoverMissingCode } from '@/kit/missing-code';
import { createDialogOpenCheck } from '@/kit/open-dialog';
import { pressProps } from '@/kit/press-props';
import { QualityStyle } from '@/kit/quality-style';
import { FeatureType, ShareType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { FeatureTable } from '@/rules/features/feature-table';
import { AssetIcon } from '@/rules/ui/asset-icon';
import { auctionPriceAsset } from '@/shops/auction/listing';
import type { SharedContent } from '../chat/chat-record';
import {
  type ShareChatRecord,
  shareCardTitle,
  shareQuality,
  shareTypeLabel,
  sharedAsset,
} from './share-card-facts';

interface ShareProps {
  share: SharedContent;
}

/**
 * Goes from specific to general: the icon of a known asset, the guild's badge, the icon of the
 * team arena feature, then a plain share symbol. In a guild invite `cfgId` is the number of the
 * badge, so 1001 gives `guild-badge-1001`.
 */
function ShareTypeIcon({ share }: ShareProps) {
  const { t } = useTranslation();
  const asset = sharedAsset(share);
  if (asset) return <AssetIcon view={AssetHelper.getAssetView(t, asset)} />;
  if (share.type === ShareType.guildInvite && share.cfgId)
    return <Icon icon={`guild-badge-${share.cfgId}`} />;
  if (share.type === ShareType.teamArenaInvite)
    return <Icon icon={resolve(FeatureTable).cfg(FeatureType.teamArena).icon} />;
  return <Share2 aria-hidden className="m-auto size-6 text-muted-foreground" />;
}

function Price({ share: { price, currency } }: ShareProps) {
  const { t } = useTranslation();
  // A price of 0 or null hides this part. The currency is compared with null instead of being
  // tested for truthiness, so an enum value of 0 would still count as a currency.
  if (!price || currency === null) return null;
  // The label for screen readers keeps the full count, while the visible number is shortened.
  const { icon, name, count } = AssetHelper.getAssetView(t, auctionPriceAsset(currency, price));
  return (
    <span className="inline-flex items-center gap-0.5 text-foreground" aria-label={`${name} ${count}`}>
      <Icon icon={icon} className="size-4" />
      {formatCompact(t, count)}
    </span>
  );
}

/**
 * `over` comes from the card and isn't worked out again here, so the text, its colour and the
 * faded card can't disagree.
 */
const Expiry = observer(function Expiry({ over, expireAt }: { over: boolean; expireAt: number }) {
  const { expired, expiresAt } = useTranslation().t.ui.share;
  return (
    <span className={mergeClassNames('text-2xs', over ? 'text-red-400' : 'text-muted-foreground')}>
      {over ? expired : toPlainText(expiresAt(TimeFormat.formatDatetime(expireAt)))}
    </span>
  );
});

interface ShareCardProps {
  chat: ShareChatRecord;
  /** Whether a tap opens the shared content. False for previews. */
  clickable?: boolean;
  className?: string;
}

export const ShareCard = observer(function ShareCard({ chat, clickable = true, className }: ShareCardProps) {
  const { t } = useTranslation();
  const { share } = chat;
  if (!share) return null;
  const { type, expireAt } = share;
  // An `expireAt` of 0 means that the share doesn't expire. The limit is inclusive: with an
  // `expireAt` of 5000, the card is over as soon as the clock reads 5000.
  const over = expireAt > 0 && expireAt <= ServerClock.now;
  // An expired card is faded but can still be tapped, and `openShareResult` then reports the
  // error. Previews and shares without a type get no press handler at all.
  const open = (card: Element) => {
    // Created at the moment of the tap, before the import starts. If the check fails once the code
    // has arrived, nothing opens.
    const isStillSeen = createDialogOpenCheck(card);
    // `recoverMissingCode` is the second argument of `then` and not a `catch`, so it handles a
    // failed import but not an error thrown by `openShareResult`.
    void import('./share-result').then(
      ({ openShareResult }) => isStillSeen() && openShareResult(share),
      recoverMissingCode,
    );
  };
  return (
    <div
      data-testid="share-card"
      data-share-type={ShareType[type!]}
      className={mergeClassNames(
        'inline-flex w-64 max-w-full items-center gap-3 rounded-lg border-2 border-panel-border bg-black/40 p-2 text-start text-sm',
        over && 'opacity-60',
        clickable && 'cursor-pointer transition-transform active:scale-97',
        className,
      )}
      {...pressProps(clickable && type !== null ? ({ currentTarget }) => open(currentTarget) : undefined)}
    >
      <span className="flex aspect-square w-12 shrink-0 flex-col">
        <ShareTypeIcon share={share} />
      </span>
      <span className="flex min-w-0 flex-1 flex-col">
        <bdi className={mergeClassNames('truncate font-semibold', QualityStyle.text(shareQuality(share)))}>
          {shareCardTitle(t, chat)}
        </bdi>
        <span className="flex flex-wrap items-center gap-x-2 text-xs text-muted-foreground">
          {shareTypeLabel(t, type)}
          <Price share={share} />
        </span>
        {expireAt > 0 && <Expiry over={over} expireAt={expireAt} />}
      </span>
    </div>
  );
});
