/*
 * Shows a form with a single name field and a button that carries the price. Submitting runs the
 * rule first, then the caller's save function. Only a successful save closes the dialog and shows
 * a notification, so the callers supply the texts, the rule and the request but leave closing to
 * this component.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useId } from 'react';
import { useForm } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form, FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { TextInput } from '@/kit/text-input';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { costResourceBar } from '@/rules/ui/confirm-cost-dialog';
import { NAME_MAX_WIDTH } from '../name-rule';

interface NameDialogProps {
  title: string;
  /** Placeholder and accessible name of the text field. */
  label: string;
  /**
   * Returns true for a valid name, otherwise the message that appears below the field.
   */
  rule: (value: string) => string | true;
  cost: readonly Cmd[];
  buttonLabel: string;
  /** The dialog closes if this returns true. */
  save: (name: string) => Promise<boolean>;
  dismiss: Dismiss;
  /** Shown above the text field. */
  children?: ReactNode;
}

export const NameDialog = observer(function NameDialog({
  title,
  label,
  rule,
  cost,
  buttonLabel,
  save,
  dismiss,
  children,
}: NameDialogProps) {
  const { success } = useTranslation().t.ui.sys;
  // The form counts as dirty while the text differs from this empty default, so clearing the field
  // makes the dialog dismissible again.
  const form = useForm({ defaultValues: { name: '' } });
  // The button is in the footer, outside the form element. This id connects the two.
  const formId = useId();
  // Built in each render from the cost commands. It supplies both the price on the button and the
  // check that disables it.
  const price = new AssetList(cost);
  // The handler runs only if the rule accepts the name. The form stays in its submitting state
  // until this promise settles, which keeps the button in its loading state for the whole request.
  const submit = form.handleSubmit(async ({ name }) => {
    // On false, the dialog stays open and keeps the typed name for another try.
    if (!(await save(name))) return;
    dismiss();
    await eventBus.emit('notifier', 'success', success);
  });
  return (
    // A tap outside the dialog must not discard the typed name.
    <Dialog dismissible={!form.formState.isDirty}>
      <DialogContent overlayEnd={costResourceBar(price)}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        {children}
        <Form {...form}>
          <form id={formId} noValidate onSubmit={submit}>
            <FormField<{ name: string }, 'name'>
              name="name"
              rules={{ validate: rule }}
              render={({ field }) => (
                <FormItem>
                  <FormControl>
                    <TextInput
                      aria-label={label}
                      placeholder={label}
                      autoComplete="off"
                      spellCheck={false}
                      maxLength={NAME_MAX_WIDTH}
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
          {/* Submits the form, so the Enter key has the same protection against double payments as a tap. */}
          <AsyncButton
            type="submit"
            form={formId}
            disabled={!price.enough}
            loading={form.formState.isSubmitting}
          >
            <AssetCostList assets={price.cost} />
            {buttonLabel}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});
