import { ChevronDown, ChevronUp, KeyRound } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Collapsible, CollapsibleContent, CollapsibleTrigger } from '@/kit/collapsible';
import { Form } from '@/kit/form';
import { ErrorCode } from '@/proto-enums';
import { eventBus } from '@/core/event-bus';
import { AccountApi } from './account-api';
import type { UserIdentity } from './identity-store';
import { NewPasswordFields } from './new-password-fields';

interface CreatePasswordFormProps {
  /** Controls that stand before the one that opens the form. */
  actions?: ReactNode;
  identity: UserIdentity;
}

/** Gives an identity its first password. */
export function CreatePasswordForm({ actions, identity }: CreatePasswordFormProps) {
  const { settings, verifyCode, word } = useTranslation().t.ui;
  const [open, setOpen] = useState(false);
  const form = useForm({ defaultValues: { password: '', confirmPassword: '' } });
  const submit = form.handleSubmit(async ({ password }) => {
    if (!(await AccountApi.createPassword(identity.provider, password))) return;
    form.reset();
    await eventBus.emit('error', ErrorCode.OK);
  });
  const Chevron = open ? ChevronUp : ChevronDown;
  return (
    <Collapsible open={open} onOpenChange={setOpen}>
      <div className="flex flex-wrap items-center justify-end gap-2.5">
        {actions}
        <CollapsibleTrigger asChild>
          <Button variant="outline" size="sm" data-testid="create-password-open">
            <KeyRound aria-hidden className="size-4" />
            {settings.account.password.create}
            <Chevron aria-hidden className="size-4" />
          </Button>
        </CollapsibleTrigger>
      </div>
      <CollapsibleContent>
        <Form {...form}>
          <form
            noValidate
            className="mt-3 flex flex-col gap-4 rounded-lg border border-border p-3"
            onSubmit={submit}
          >
            <NewPasswordFields
              labelled
              texts={{ password: verifyCode.password, confirm: verifyCode.confirmPassword }}
            />
            <AsyncButton
              type="submit"
              variant="outline"
              className="self-end"
              loading={form.formState.isSubmitting}
            >
              {word.save}
            </AsyncButton>
          </form>
        </Form>
      </CollapsibleContent>
    </Collapsible>
  );
}
