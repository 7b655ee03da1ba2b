/*
 * Provides one dialog for writing a text to a player, which callers adapt with a
 * `WriteDialogOptions` object. A click on the button runs the validation, then the `send` of the
 * options, and after a success closes the dialog and calls `onSent`. The form holds the text
 * throughout, so a failed attempt loses nothing. The waiting time until the next text is read from
 * the options both for display and again right before sending.
 */
import { Send } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useForm } from 'react-hook-form';
import { HeroRules } from '@/hero/hero-rules';
import { type Translator, toPlainText, useTranslation } from '@/i18n-shared';
import type { Template } from '@/i18n-shared/template';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form, FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { AvatarTile } from '@/kit/tiles';
import { useAsyncAction } from '@/kit/use-async-action';
import { PlayerLevel } from './player-badges';
import { playerCache } from './player-cache';
import { PlayerName } from './player-entry';

export interface WriteDialogOptions {
  /**
   * Takes the translator as an argument, so the texts are looked up on each render and not fixed
   * when the options are created. The two templates receive the limit that was violated.
   */
  texts(t: Translator): { title: string; tooShort: Template; tooLong: Template };
  /**
   * Both limits are inclusive: with 2 and 10, texts of length 2 and 10 pass, while 1 and 11 are
   * rejected.
   */
  minLength: number;
  maxLength: number;
  /** Counts wide characters, such as Chinese ones, as two. */
  countsWideAsTwo?: boolean;
  /** Seconds until the player can send the next text. */
  secondsLeft(): number;
  /** The dialog closes if this returns true. */
  send(playerId: string, text: string): Promise<boolean>;
  /** Called after sending, unless the player has closed the dialog during the request. */
  onSent?(playerId: string): void;
}

/**
 * `dismiss` belongs to this one opening of the dialog and also tells whether it is still open.
 */
interface WriteDialogProps {
  playerId: string;
  kind: WriteDialogOptions;
  dismiss: Dismiss;
}

/**
 * As an observer, the dialog renders again when observable state behind `secondsLeft` or the
 * player cache changes, which lets the button count down.
 */
const WriteDialog = observer(function WriteDialog({ playerId, kind, dismiss }: WriteDialogProps) {
  const { t } = useTranslation();
  const { title, tooShort, tooLong } = kind.texts(t);
  const { avatarId, level } = playerCache.getPlayer(playerId);
  const form = useForm({ defaultValues: { content: '' } });
  // This value is only for the button: it disables it and replaces its icon with the remaining
  // seconds.
  const seconds = kind.secondsLeft();
  const [sending, send] = useAsyncAction(async ({ content }: { content: string }) => {
    // The order matters. A remaining wait stops before any request, since the form can also be
    // submitted without the button. A failed request leaves the dialog and its text in place. If
    // the player closed the dialog in the meantime, it isn't dismissed again and `onSent` isn't
    // called, although the text was sent.
    if (kind.secondsLeft() || !(await kind.send(playerId, content)) || !dismiss.isOpen()) return;
    dismiss();
    kind.onSent?.(playerId);
  });
  // `handleSubmit` validates first and calls `send` only for a valid text; otherwise the message
  // appears below the field.
  const submit = form.handleSubmit(send);
  // React Hook Form takes a returned string as the error message and `true` as valid. So the last
  // line gives `true` within the limit and the message beyond it.
  const validate = ({ length }: string) => {
    if (length < kind.minLength) return toPlainText(tooShort(kind.minLength));
    return length <= kind.maxLength || toPlainText(tooLong(kind.maxLength));
  };
  return (
    // A tap outside the dialog must not discard the text.
    <Dialog dismissible={!form.formState.isDirty}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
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
          {/* Changes during the request would be lost. */}
          <form noValidate inert={sending} onSubmit={submit}>
            <FormField<{ content: string }, 'content'>
              name="content"
              rules={{ validate }}
              render={({ field }) => (
                <FormItem>
                  <FormControl>
                    <TextareaAutoSize
                      aria-label={title}
                      minRows={3}
                      maxRows={8}
                      {...{ [kind.countsWideAsTwo ? 'maxLength' : 'maxCharacters']: kind.maxLength }}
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
            aria-label={title}
            data-testid="write-send"
            disabled={seconds > 0}
            onClick={() => submit()}
          >
            {seconds > 0 ? seconds : <Send className="size-5 rtl:-scale-x-100" />}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Each call opens a new dialog with an empty form, so a text from an earlier dialog isn't carried
 * over.
 */
export const openWriteDialog = (playerId: string, kind: WriteDialogOptions) =>
  openDialog(({ dismiss }) => <WriteDialog playerId={playerId} kind={kind} dismiss={dismiss} />);
