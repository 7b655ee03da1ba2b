/*
 * Lets the player write a mail to another player. The form checks the length, `MailService.create`
 * sends the text, and the dialog closes only if that succeeds. The countdown in `mailStore` blocks
 * sending while the player has to wait, and `openSendMailDialog` is the way in for other screens.
 */
import { Send } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useForm } from 'react-hook-form';
import { HeroRules } from '@/hero/hero-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form, FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { AvatarTile } from '@/kit/tiles';
import { toPlainText } from '@/i18n-shared';
import { eventBus } from '@/shell/event-bus';
import { PlayerLevel } from '../../player/player-badges';
import { playerCache } from '../../player/player-cache';
import { PlayerName } from '../../player/player-entry';
import { MAIL_MAX_LENGTH, MAIL_MIN_LENGTH } from '../mail-length';
import { MailService } from '../mail-service';
import { mailStore } from '../mail-store';

const SendMailDialog = observer(function SendMailDialog({
  playerId,
  dismiss,
}: {
  playerId: string;
  dismiss: Dismiss;
}) {
  const { mail } = useTranslation().t.ui;
  const { avatarId, level } = playerCache.getPlayer(playerId);
  // Starting with an empty string keeps the text field controlled from the first render.
  const form = useForm({ defaultValues: { content: '' } });
  // Read while rendering, so the observer updates the button with the countdown. Above 0, the
  // button is disabled and shows the remaining seconds instead of the icon.
  const { disable } = mailStore;
  const submit = form.handleSubmit(async ({ content }) => {
    // Reads the countdown again, because it can have changed since the last render and a form can
    // be submitted without the button. If sending fails, the dialog stays open and the text is
    // kept.
    if (mailStore.disable || !(await MailService.create(playerId, content))) return;
    // Closes before the notice is emitted, so that waiting for its listeners doesn't keep the
    // dialog open.
    dismiss();
    await eventBus.emit('notifier', 'success', mail.sendSuccess);
  });
  // `react-hook-form` doesn't apply `minLength` to an empty field. `required` covers that case and
  // uses the same message, so the player sees no difference between no text and too little.
  const rules = {
    minLength: {
      value: MAIL_MIN_LENGTH,
      message: toPlainText(mail.content.minLen(MAIL_MIN_LENGTH)),
    },
    maxLength: {
      value: MAIL_MAX_LENGTH,
      message: toPlainText(mail.content.maxLen(MAIL_MAX_LENGTH)),
    },
    required: toPlainText(mail.content.minLen(MAIL_MIN_LENGTH)),
  };
  // `noValidate` turns off the browser's own checks, which leaves the messages to `FormMessage`.
  // The button is outside the form element, so it has to call `submit` itself.
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{mail.sendTitle}</DialogTitle>
        </DialogHeader>
        <div className="flex items-center gap-3">
          <AvatarTile icon={HeroRules.icon(avatarId)} className="w-12 shrink-0" />
          <span className="flex min-w-0 items-baseline gap-1.5">
            <span className="truncate font-semibold">
              <PlayerName id={playerId} />
            </span>
            <PlayerLevel level={level} />
          </span>
        </div>
        <Form {...form}>
          <form noValidate onSubmit={submit}>
            <FormField<{ content: string }, 'content'>
              name="content"
              rules={rules}
              render={({ field }) => (
                <FormItem>
                  <FormControl>
                    <TextareaAutoSize
                      aria-label={mail.sendTitle}
                      minRows={3}
                      maxRows={8}
                      maxCharacters={MAIL_MAX_LENGTH}
                      {...field}
                    />
                  </FormControl>
                  <FormMessage />
                </FormItem>
              )}
            />
          </form>
        </Form>
        <DialogFooter>
          <AsyncButton
            variant="outline"
            aria-label={mail.sendTitle}
            data-testid="mail-send"
            disabled={disable > 0}
            onClick={() => submit()}
          >
            {disable > 0 ? disable : <Send className="size-5 rtl:-scale-x-100" />}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Passes on the `dismiss` function of the opened dialog, which the form needs to close itself
 * after sending.
 */
export const openSendMailDialog = (playerId: string) =>
  openDialog(({ dismiss }) => <SendMailDialog playerId={playerId} dismiss={dismiss} />);
