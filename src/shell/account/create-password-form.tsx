/*
 * Shows a button that unfolds a form for giving one sign-in method a password. Submitting calls
 * AccountApi with the provider of the given identity; on success the form is emptied and the
 * result is announced on the event bus.
 */
import { ChevronDown, ChevronUp, KeyRound } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useForm } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { Collapsible, CollapsibleContent, CollapsibleTrigger } from '@/kit/collapsible';
import { ErrorCode } from '@/proto-enums';
import { AccountApi } from './account-api';
import { AccountForm, SubmitButton } from './account-form';
import type { UserIdentity } from './identity-store';
import { NewPasswordFields } from './new-password-fields';

interface CreatePasswordFormProps {
  /** Shown before the button that opens the form. */
  actions?: ReactNode;
  identity: UserIdentity;
}

export function CreatePasswordForm({ actions, identity }: CreatePasswordFormProps) {
  const { settings, verifyCode, word } = useTranslation().t.ui;
  const [open, setOpen] = useState(false);
  const form = useForm({ defaultValues: { password: '', confirmPassword: '' } });
  const submit = async ({ password }: { password: string }) => {
    // After a failure, the function stops before the reset, so the typed passwords remain for
    // another attempt.
    if (!(await AccountApi.createPassword(identity.provider, password))) return;
    // Puts both fields back to empty strings, so the new password doesn't stay in the form, which
    // isn't folded up here.
    form.reset();
    // Success travels on the 'error' event as well, with OK as its code.
    await eventBus.emit('error', ErrorCode.OK);
  };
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
        <AccountForm form={form} onSubmit={submit} className="mt-3 rounded-lg border border-border p-3">
          <NewPasswordFields
            showLabels
            texts={{ password: verifyCode.password, confirm: verifyCode.confirmPassword }}
          />
          <SubmitButton variant="outline" className="self-end">
            {word.save}
          </SubmitButton>
        </AccountForm>
      </CollapsibleContent>
    </Collapsible>
  );
}
