import type { ComponentProps } from 'react';
import { type ControllerProps, type FieldValues, useFormContext } from 'react-hook-form';
import { FormControl, FormField, FormItem, FormLabel, FormMessage } from '@/kit/form';
import { Input } from '@/kit/input';

interface FormTextFieldProps extends Omit<ComponentProps<typeof Input>, 'name'> {
  name: string;
  rule: NonNullable<ControllerProps<FieldValues>['rules']>['validate'];
  /** Another field whose rule depends on this one. */
  deps?: string;
  /** Shown above the field; one without it is named by its placeholder. */
  label?: string;
}

/** A field of an account form with its rule and what the rule has to say. */
export function FormTextField({
  name,
  rule,
  deps,
  label,
  placeholder = label,
  ...props
}: FormTextFieldProps) {
  const { clearErrors, formState } = useFormContext();
  // Once the form has been submitted, each change validates the field. Clearing the error before that would make screen
  // readers repeat it.
  const onChange = formState.isSubmitted ? undefined : () => clearErrors(name);
  return (
    <FormField
      name={name}
      rules={{ validate: rule, deps, onChange }}
      render={({ field }) => (
        <FormItem>
          {label && <FormLabel>{label}</FormLabel>}
          <FormControl>
            <Input
              aria-label={label ? undefined : placeholder}
              autoCapitalize="none"
              spellCheck={false}
              placeholder={placeholder}
              {...props}
              {...field}
            />
          </FormControl>
          <FormMessage />
        </FormItem>
      )}
    />
  );
}
