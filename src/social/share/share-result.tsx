/*
 * Resolves a share by its id and shows the response in a view chosen by type. `openShareResult`
 * first drops shares that can't be requested or have expired, then `ShareResolveDialog` shows a
 * placeholder until the response is in its state. Views with an action also get `dismiss`, so that
 * they can close their drawer once the action has succeeded.
 */
import { type ReactNode, useState } from 'react';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerModal } from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { TeamArenaShareView } from '@/modes/team-arena/screens/share-view';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { ErrorCode, ShareType } from '@/proto-enums';
import type { SharedContent } from '../chat/chat-record';
import type { ShareResolveResponse } from './messages';
import { ShareAssetView } from './share-asset-view';
import { ShareAuctionView } from './share-auction-view';
import { shareTypeLabel } from './share-card-facts';
import { ShareGuildInviteView } from './share-guild-invite-view';
import { ShareService } from './share-service';

/**
 * `result` can be one with `available` set to false or without the expected data, so a view has to
 * handle both.
 */
export interface ShareViewProps {
  result: ShareResolveResponse;
  dismiss: Dismiss;
}

/** These types have an action, such as buying or joining, so they open in a drawer. All others open in a dialog. */
const ACTION_VIEWS: { readonly [type in ShareType]?: (props: ShareViewProps) => ReactNode } = {
  [ShareType.auctionListing]: ShareAuctionView,
  [ShareType.guildInvite]: ShareGuildInviteView,
  [ShareType.teamArenaInvite]: TeamArenaShareView,
};

interface ShareResolveDialogProps {
  id: string;
  type: ShareType;
  dismiss: Dismiss;
}

export function ShareResolveDialog({ id, type, dismiss }: ShareResolveDialogProps) {
  const { t } = useTranslation();
  const [result, setResult] = useState<ShareResolveResponse>();
  // A null response means that the answer was lost. Throwing makes the load fail, and the
  // placeholder then offers a retry. A refusal by the server doesn't end up here: it arrives as a
  // result with `available` set to false, and the view explains it.
  const loading = useLoad(async () => {
    const response = await ShareService.resolve(id);
    if (!response) throw new Error('Shared content could not be loaded');
    setResult(response);
  });
  // Chosen by the type in the chat message, which is known before the response. The drawer or
  // dialog therefore stays the same when the placeholder gives way to the content.
  const ActionView = ACTION_VIEWS[type];
  if (ActionView)
    return (
      <DrawerModal>
        <DrawerContent data-testid="share-result">
          {result ? <ActionView result={result} dismiss={dismiss} /> : <ContentPlaceholder {...loading} />}
        </DrawerContent>
      </DrawerModal>
    );
  return (
    <Dialog>
      <DialogContent data-testid="share-result">
        {result ? (
          <ShareAssetView result={result} />
        ) : (
          <>
            <DialogHeader>
              <DialogTitle>{shareTypeLabel(t, type)}</DialogTitle>
            </DialogHeader>
            <ContentPlaceholder {...loading} />
          </>
        )}
      </DialogContent>
    </Dialog>
  );
}

/** Opens a shared asset or invitation. If it has expired, shows an error instead. */
export function openShareResult({ id, type, expireAt }: SharedContent) {
  // `type` is compared with null, because a test for truthiness would also reject an enum value of
  // 0.
  if (!id || type === null) return;
  // An `expireAt` equal to the current time already counts as expired, while 0 means no expiry. No
  // request is sent and no dialog opens in this case.
  if (expireAt && expireAt <= Date.now()) return void eventBus.emit('error', ErrorCode.SHARE_NOT_FOUND);
  openDialog(({ dismiss }) => <ShareResolveDialog id={id} type={type} dismiss={dismiss} />);
}
