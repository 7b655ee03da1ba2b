/*
 * Shared building blocks for the account forms, based on react-hook-form. `AccountForm` provides
 * the form object to its children, and the submit button and fields read it from there, so they
 * must be rendered inside it.
 */
import type { ComponentProps } from 'react';
import { type FieldValues, type UseFormReturn, useFormState } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { Form } from '@/kit/form';
import { emailRule } from './field-rules';
import { FormTextField } from './form-text-field';

interface AccountFormProps<V extends FieldValues> extends Omit<ComponentProps<'form'>, 'onSubmit'> {
  form: UseFormReturn<V>;
  /**
   * `NoInfer` makes TypeScript take the value type from `form` alone, so a handler that expects
   * other fields is a type error.
   */
  onSubmit(values: NoInfer<V>): unknown;
}

/**
 * `handleSubmit` calls `onSubmit` only after all rules have passed. `noValidate` turns off the
 * browser's own checks, which would otherwise block the submit first.
 */
export const AccountForm = <V extends FieldValues>({
  form,
  onSubmit,
  className,
  ...props
}: AccountFormProps<V>) => (
  <Form {...form}>
    <form
      noValidate
      className={mergeClassNames('flex flex-col gap-4', className)}
      onSubmit={form.handleSubmit(onSubmit)}
      {...props}
    />
  </Form>
);

/**
 * Shows as loading until the promise returned by `onSubmit` settles. The props come last, so a
 * caller can override this.
 */
export const SubmitButton = (props: ComponentProps<typeof AsyncButton>) => (
  <AsyncButton type="submit" loading={useFormState().isSubmitting} {...props} />
);

/** Must be inside a form whose values include `email`. */
export const EmailField = (props: { 'data-testid': string }) => (
  <FormTextField
    name="email"
    rule={emailRule}
    type="email"
    placeholder={useTranslation().t.ui.auth.email.label}
    autoComplete="email"
    {...props}
  />
);
