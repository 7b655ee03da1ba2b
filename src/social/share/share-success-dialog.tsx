/*
 * Confirms a share with a preview of the new chat message and a button that leads to the chat it
 * was sent to. The preview is the same card as in the chat, but it can't be tapped.
 */
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ChatChannel } from '@/proto-enums';
import type { ChatRecord } from '../chat/chat-record';
import { openChatChannel, openPrivateChat } from '../chat/open-chat';
import { ShareCard } from './share-card';

function ShareSuccessDialog({ chat }: { chat: ChatRecord }) {
  const { success, goView } = useTranslation().t.ui.share;
  const { channel, toId } = chat;
  // A private message needs its receiver to find the right chat. For other channels, the channel
  // alone is enough.
  const view = () => (channel === ChatChannel.PRIVATE ? openPrivateChat(toId) : openChatChannel(channel));
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{success}</DialogTitle>
        </DialogHeader>
        <div className="flex justify-center">
          <ShareCard chat={chat} clickable={false} />
        </div>
        <DialogFooter>
          <AsyncButton variant="outline" onClick={view}>
            {goView}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export const openShareSuccessDialog = (chat: ChatRecord) =>
  openDialog(() => <ShareSuccessDialog chat={chat} />);
