/*
 * Lets the player send a share target to a group channel or to one friend.
 * `openShareChannelDrawer` gets other dialogs out of the way and opens the drawer, whose channel
 * and friend buttons all end in the same `send` action. That action creates the share through
 * `ShareService`, then replaces the drawer with a success dialog that shows the new chat message.
 * While it runs, its `busy` flag disables the whole fieldset.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { guildStore } from '@/guild/guild-store';
import { HeroRules } from '@/hero/hero-rules';
import { type Translator, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { type Dismiss, dialogManager } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { SearchInput } from '@/kit/search-input';
import { Separator } from '@/kit/separator';
import { AvatarTile } from '@/kit/tiles';
import { useAsyncAction } from '@/kit/use-async-action';
import { ChatChannel, ContactType } from '@/proto-enums';
import { ChatRules } from '../chat/chat-rules';
import { GROUP_CHANNELS } from '../chat/group-channels';
import { contactStore } from '../contact/contact-store';
import { PlayerLevel } from '../player/player-badges';
import { playerCache } from '../player/player-cache';
import { PlayerName } from '../player/player-entry';
import { ShareService } from './share-service';
import { openShareSuccessDialog } from './share-success-dialog';
import type { ShareTarget } from './share-target';

/**
 * Matches part of the name or id, ignoring case and outer spaces. With Robert (20001) and Evelyn
 * (30001) as friends, " ROB " finds Robert and "30" finds Evelyn. A blank text keeps the whole
 * list.
 */
function searchFriends(t: Translator, text: string) {
  const search = text.trim().toLowerCase();
  const ids = contactStore.getContacts(ContactType.FRIEND).map(({ toId }) => toId);
  return ids.filter((id) => {
    // Deleted players are found by the translated label for deleted players, not by the name in
    // the cache.
    const { deleted, name } = playerCache.getPlayer(id);
    return `${deleted ? t.ui.player.deleted : name} ${id}`.toLowerCase().includes(search);
  });
}

/**
 * `playerId` belongs to private messages. The group channel buttons leave it out.
 */
type Send = (channel: ChatChannel, playerId?: string) => unknown;

/**
 * A tap sends the share to this friend at once, without asking for confirmation.
 */
const FriendRow = observer(function FriendRow({ id, send }: { id: string; send: Send }) {
  const { avatarId, level } = playerCache.getPlayer(id);
  return (
    <AsyncButton
      variant="ghost"
      data-testid="share-friend"
      className="h-12 w-full px-2 [&>.btn-content]:w-full [&>.btn-content]:justify-start"
      onClick={() => send(ChatChannel.PRIVATE, id)}
    >
      <AvatarTile icon={HeroRules.icon(avatarId)} className="w-9 shrink-0" />
      <span className="truncate">
        <PlayerName id={id} />
      </span>
      <PlayerLevel level={level} />
    </AsyncButton>
  );
});

const Friends = observer(function Friends({ send }: { send: Send }) {
  const { t } = useTranslation();
  const { friendSearch, friendsEmpty } = t.ui.share;
  const [text, setText] = useState('');
  // A player without friends sees only the message. If there are friends but the search finds
  // none, the message appears below the search field, so the text can still be changed.
  if (!contactStore.getContacts(ContactType.FRIEND).length) return <EmptyState message={friendsEmpty} />;
  const found = searchFriends(t, text);
  return (
    <div className="flex h-60 low:h-[60dvh] shrink-0 flex-col rounded-lg border-2 border-panel-border bg-black/30">
      <SearchInput
        label={friendSearch}
        placeholder={friendSearch}
        value={text}
        onChange={setText}
        className="m-2"
      />
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-y-contain px-2 pb-2">
        {found.map((id) => (
          <FriendRow key={id} id={id} send={send} />
        ))}
        {!found.length && <EmptyState message={friendsEmpty} />}
      </div>
    </div>
  );
});

interface ShareChannelDrawerProps {
  target: ShareTarget;
  dismiss: Dismiss;
}

/**
 * The guild channel is disabled while `guildStore.guild` is empty. The check is made during
 * rendering, so the component has to stay an observer to follow changes in the store.
 */
export const ShareChannelDrawer = observer(function ShareChannelDrawer({
  target,
  dismiss,
}: ShareChannelDrawerProps) {
  const { t } = useTranslation();
  // `useAsyncAction` gives both the running state and the wrapped function. Group channels and
  // friends have to use this one `send`, or `busy` would cover only part of the buttons.
  const [busy, send] = useAsyncAction(async (channel: ChatChannel, playerId?: string) => {
    const chat = await ShareService.create(target, channel, playerId);
    // If the request fails, the drawer stays open for another try. If the player closed the drawer
    // during the request, the share has been sent, but no success dialog pops up over whatever the
    // player is doing now.
    if (!chat || !dismiss.isOpen()) return;
    // The drawer goes first, so that it isn't left open beneath the success dialog.
    dismiss();
    openShareSuccessDialog(chat);
  });
  return (
    <DrawerModal>
      <DrawerContent data-testid="share-drawer">
        <DrawerHeader>
          <DrawerTitle>{t.ui.share.channelPicker}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll>
          {/* Disabled during the request: a tap on another friend would share the asset twice. */}
          <fieldset disabled={busy} className="flex flex-col gap-3 low:flex-row *:low:flex-1">
            <div className="flex flex-col gap-3">
              {GROUP_CHANNELS.map(({ channel, icon: ChannelIcon }) => (
                <AsyncButton
                  key={channel}
                  variant="outline"
                  className="w-full"
                  disabled={channel === ChatChannel.GUILD && !guildStore.guild}
                  onClick={() => send(channel)}
                >
                  <ChannelIcon aria-hidden className="size-4" />
                  {ChatRules.channelName(t, channel)}
                </AsyncButton>
              ))}
            </div>
            <div className="flex min-w-0 flex-col gap-3">
              <Separator>{ChatRules.channelName(t, ChatChannel.PRIVATE)}</Separator>
              <Friends send={send} />
            </div>
          </fieldset>
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/** Time for open dialogs to close before the drawer opens. */
const AFTER_DIALOGS_MS = 100;

/** Closes all other dialogs first. */
export function openShareChannelDrawer(target: ShareTarget) {
  const open = () => openDialog(({ dismiss }) => <ShareChannelDrawer target={target} dismiss={dismiss} />);
  // A dismissed dialog can stay in the list until its timer has run, so only those without
  // `dismissed` count as open. An empty list passes as well, and the drawer then opens without a
  // delay.
  if (dialogManager.dialogs.every(({ dismissed }) => dismissed)) return open();
  dialogManager.dismissAll();
  // On this path the function returns before the drawer exists, so a caller can't expect to find
  // it right away.
  setTimeout(open, AFTER_DIALOGS_MS);
}
