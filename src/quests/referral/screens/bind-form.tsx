/*
 * Checks an invitation code and submits it through ReferralService.bind. The rule first tests the
 * length and then the pattern, so the player sees the most specific message. The form stays
 * disabled until the identity store holds a Google or Apple account, so that store has to be
 * loaded before the form is shown.
 */
import { observer } from 'mobx-react-lite';
import { useForm } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { LONG_ID_PATTERN } from '@/core/texts';
import { currentTranslation, toPlainText, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Form } from '@/kit/form';
import { AuthProvider } from '@/proto-enums';
import { FormTextField } from '@/shell/account/form-text-field';
import { identityStore } from '@/shell/account/identity-store';
import { ReferralService } from '../referral-service';

const REFERRAL_CODE_LENGTH = 20;
const SHORTEST_CODE = 18;

/** Returns true or an error message. */
export function referralCodeRule(code: string) {
  // Reads the current translation directly because this is a plain function, where a hook can't be
  // called.
  const { inviteCode } = currentTranslation.t.ui.event.social;
  // Codes of 18 to 20 characters pass both length checks: 17 returns the minimum message, 21 the
  // maximum message, and 19 goes on to the pattern.
  if (code.length < SHORTEST_CODE) return toPlainText(inviteCode.min(SHORTEST_CODE));
  if (code.length > REFERRAL_CODE_LENGTH) return toPlainText(inviteCode.max(REFERRAL_CODE_LENGTH));
  return LONG_ID_PATTERN.test(code) || inviteCode.invalid;
}

const BINDING_PROVIDERS: readonly AuthProvider[] = [AuthProvider.google, AuthProvider.apple];

/** The player enters the code of the player who invited them. */
export const ReferralBindForm = observer(function ReferralBindForm() {
  const { t } = useTranslation();
  const { social } = t.ui.event;
  const form = useForm({ defaultValues: { referrerId: '' } });
  const disabled = !identityStore.records.some(({ provider }) => BINDING_PROVIDERS.includes(provider));
  // handleSubmit calls this only after validation passes, and isSubmitting stays true until the
  // returned promise settles, which drives the button's loading state.
  const submit = form.handleSubmit(async ({ referrerId }) => {
    // A falsy result from bind shows no success notice.
    if (await ReferralService.bind(referrerId)) void eventBus.emit('notifier', 'success', t.ui.sys.success);
  });
  return (
    <Form {...form}>
      <p className="text-sm">{social.linkTip}</p>
      <form
        onSubmit={submit}
        className="flex flex-wrap items-start justify-end gap-2 [&>:first-child]:min-w-56 [&>:first-child]:flex-1"
      >
        <FormTextField
          name="referrerId"
          rule={referralCodeRule}
          placeholder={social.inviteCode.placeholder}
          inputMode="numeric"
          autoComplete="off"
          maxLength={REFERRAL_CODE_LENGTH}
          disabled={disabled}
        />
        <AsyncButton
          type="submit"
          variant="outline"
          disabled={disabled}
          loading={form.formState.isSubmitting}
        >
          {social.link}
        </AsyncButton>
      </form>
    </Form>
  );
});
