import { observer } from 'mobx-react-lite';
import { useForm } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { displayWidth } from '@/core/texts';
import { toPlainText, useTranslation } from '@/i18n-shared';
import type { Template } from '@/i18n-shared/template';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form, FormControl, FormDescription, FormField, FormItem, FormLabel, FormMessage } from '@/kit/form';
import { Input } from '@/kit/input';
import { openDialog } from '@/kit/open-dialog';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { useAsyncAction } from '@/kit/use-async-action';
import { GAME_LIMITS } from '@/rules/game-limits';
import { GuildService } from '../guild-service';
import { guildStore } from '../guild-store';
import { HIGHEST_MIN_CP, MAX_NOTICE_LENGTH } from '../tables/guild-config';
import { useDismissOnGuildChange } from '../use-dismiss-on-guild-change';

interface Values {
  notice: string;
  minCp: string;
  minLevel: string;
}

/** The input for a requirement for new members. 0 means no requirement. */
function LimitField({ name, max }: { name: 'minCp' | 'minLevel'; max: number }) {
  const texts: { label: string; description: string; min: Template; max: Template } =
    useTranslation().t.ui.guild[name];
  const validate = (typed: string) => {
    if (!(Number(typed) >= 0)) return toPlainText(texts.min(0));
    return Number(typed) <= max || toPlainText(texts.max(max));
  };
  return (
    <FormField<Values, typeof name>
      name={name}
      rules={{ validate }}
      render={({ field }) => (
        <FormItem>
          <FormLabel>{texts.label}</FormLabel>
          <FormControl>
            <Input
              type="number"
              inputMode="numeric"
              autoComplete="off"
              min={0}
              max={max}
              step={1}
              {...field}
            />
          </FormControl>
          <FormDescription>{texts.description}</FormDescription>
          <FormMessage />
        </FormItem>
      )}
    />
  );
}

const GuildConfigDialog = observer(function GuildConfigDialog({ dismiss }: { dismiss: Dismiss }) {
  const { guild: texts, sys, word } = useTranslation().t.ui;
  const { guild } = guildStore;
  const form = useForm<Values>({
    // When another officer changes the settings, update the fields that this player hasn't edited. Saving sends all
    // fields, so an outdated value would undo the officer's change.
    values: guild
      ? { notice: guild.notice, minCp: String(guild.minCp), minLevel: String(guild.minLevel) }
      : undefined,
    resetOptions: { keepDirtyValues: true },
  });
  useDismissOnGuildChange(dismiss);
  const [saving, save] = useAsyncAction(async ({ notice, minCp, minLevel }: Values) => {
    if (!(await GuildService.config(notice, Math.floor(Number(minCp)), Math.floor(Number(minLevel))))) return;
    await eventBus.emit('notifier', 'success', sys.success);
    dismiss();
  });
  const submit = form.handleSubmit(save);
  return (
    // A tap outside the dialog must not discard the player's input.
    <Dialog dismissible={!form.formState.isDirty}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{texts.configTitle}</DialogTitle>
        </DialogHeader>
        <Form {...form}>
          {/* Changes during the request would be lost. */}
          <form noValidate inert={saving} className="flex flex-col gap-4" onSubmit={submit}>
            <FormField<Values, 'notice'>
              name="notice"
              rules={{
                validate: (notice) =>
                  displayWidth(notice) <= MAX_NOTICE_LENGTH ||
                  toPlainText(texts.notice.max(MAX_NOTICE_LENGTH)),
              }}
              render={({ field }) => (
                <FormItem>
                  <FormLabel>{texts.notice.label}</FormLabel>
                  <FormControl>
                    {/* This limit counts each character once. `validate` counts Chinese characters twice. */}
                    <TextareaAutoSize minRows={3} maxRows={8} maxCharacters={MAX_NOTICE_LENGTH} {...field} />
                  </FormControl>
                  <FormDescription>{texts.notice.description}</FormDescription>
                  <FormMessage />
                </FormItem>
              )}
            />
            <LimitField name="minCp" max={HIGHEST_MIN_CP} />
            <LimitField name="minLevel" max={GAME_LIMITS.player.maxLevel} />
          </form>
        </Form>
        <DialogFooter>
          <AsyncButton onClick={() => submit()}>{word.save}</AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openGuildConfigDialog = () =>
  openDialog(({ dismiss }) => <GuildConfigDialog dismiss={dismiss} />);
