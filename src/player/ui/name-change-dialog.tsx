import { observer } from 'mobx-react-lite';
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form, FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { TextInput } from '@/kit/text-input';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { costBar } from '@/rules/ui/confirm-cost-dialog';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { PLAYER_NAME_MAX_WIDTH, playerNameRule } from '../name-rule';
import { PlayerService } from '../player-service';
import { PlayerConfig } from '../tables/player-config';

const NameChangeDialog = observer(function NameChangeDialog({ dismiss }: { dismiss: Dismiss }) {
  const { player, sys, word } = useTranslation().t.ui;
  const form = useForm({ defaultValues: { name: '' } });
  const price = new AssetList(resolve(PlayerConfig).cfg.changeNameCost);
  const submit = form.handleSubmit(async ({ name }) => {
    if (!(await PlayerService.changeName(name))) return;
    dismiss();
    await eventBus.emit('notifier', 'success', sys.success);
  });
  return (
    <Dialog>
      <DialogContent overlayEnd={costBar(price)}>
        <DialogHeader>
          <DialogTitle>{player.name.change}</DialogTitle>
        </DialogHeader>
        <Form {...form}>
          <form noValidate onSubmit={submit}>
            <FormField<{ name: string }, 'name'>
              name="name"
              rules={{ validate: playerNameRule }}
              render={({ field }) => (
                <FormItem>
                  <FormControl>
                    <TextInput
                      aria-label={player.name.label}
                      placeholder={player.name.label}
                      autoComplete="off"
                      spellCheck={false}
                      maxLength={PLAYER_NAME_MAX_WIDTH}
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
          <AsyncButton disabled={!price.enough} onClick={() => submit()}>
            <AssetCostList assets={price.cost} />
            {word.save}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openNameChangeDrawer = () => openDialog(({ dismiss }) => <NameChangeDialog dismiss={dismiss} />);
