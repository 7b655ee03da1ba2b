/*
 * Shows the shares of a draft as cards with remove buttons, followed by a button that opens the
 * picker. The draft owns the list: removing calls `detach`, a pick calls `attach`, and the
 * observer then renders the new `shares`. While the draft is busy, its shares can't be changed
 * here.
 */
import { Share2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { ShareCard } from '@/social/share/share-card';
import { toShareChatRecord } from '@/social/share/share-card-facts';
import { MAX_SHARES } from '../writing-limits';
import { RemoveButton } from './image-picker';
import type { PostDraft } from './post-draft';
import { openSharePicker } from './share-picker-drawer';

export const CommunityShareAttachments = observer(function CommunityShareAttachments({
  draft,
}: {
  draft: PostDraft;
}) {
  const { addShare } = useTranslation().t.ui.community;
  const { shares, busy } = draft;
  // The picker gets the keys attached at this moment, so that it can disable their rows.
  const choose = () =>
    openSharePicker(new Set(shares.map(({ assetKey }) => assetKey)), (share) => draft.attach(share));
  return (
    <div className="flex flex-col gap-3">
      {shares.map((share) => (
        <div key={share.assetKey} className="relative">
          <ShareCard clickable={false} chat={toShareChatRecord(share.snapshot)} className="w-full" />
          <RemoveButton disabled={busy} onClick={() => draft.detach(share)} />
        </div>
      ))}
      <Button variant="outline" disabled={busy || shares.length >= MAX_SHARES} onClick={choose}>
        <Share2 aria-hidden className="size-4" />
        {addShare}
      </Button>
    </div>
  );
});
