import type { ComponentProps } from 'react';
import { type ControllerProps, type FieldValues, useFormContext } from 'react-hook-form';
import { FormControl, FormField, FormItem, FormLabel, FormMessage } from '@/kit/form';
import { Input } from '@/kit/input';

interface FormTextFieldProps extends Omit<ComponentProps<typeof Input>, 'name'> {
  name: string;
  rule: NonNullable<ControllerProps<FieldValues>['rules']>['validate'];
  /** The name of another field that is validated again when this one changes. */
  dependentField?: string;
  /** Shown above the field. Without a label, screen readers use the placeholder. */
  label?: string;
}

export function FormTextField({
  name,
  rule,
  dependentField,
  label,
  placeholder = label,
  ...props
}: FormTextFieldProps) {
  const { clearErrors, formState } = useFormContext();
  // After the first submission, each change validates the field again. Don't clear the error first: screen readers
  // would read it again when it reappears.
  const onChange = formState.isSubmitted ? undefined : () => clearErrors(name);
  return (
    <FormField
      name={name}
      rules={{ validate: rule, deps: dependentField, onChange }}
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
