/*
 * Connects the parts of a form field with react-hook-form and with each other. `FormField`
 * provides the field's name and `FormItem` a generated id; `useFormField` combines them with the
 * field's current state. Label, control, description and message derive their ids from it, so they
 * refer to each other without the caller passing ids. They must be inside a `FormItem` within a
 * `FormField`, and the whole inside `Form`.
 */
import { Slot } from 'radix-ui';
import { type ComponentProps, createContext, useContext, useId } from 'react';
import {
  Controller,
  type ControllerProps,
  type FieldPath,
  type FieldValues,
  useFormContext,
  useFormState,
} from 'react-hook-form';
import { mergeClassNames } from './class-names';
import { Label } from './label';

export { FormProvider as Form } from 'react-hook-form';

/**
 * Null means that there is no provider above, which lets `useFormField` name the missing
 * component.
 */
const FieldContext = createContext<string | null>(null);
const ItemContext = createContext<string | null>(null);

/** Provides the name, ids and errors of a form field to the components inside, such as `FormLabel`. */
export const FormField = <V extends FieldValues, N extends FieldPath<V>>(props: ControllerProps<V, N>) => (
  <FieldContext value={props.name}>
    <Controller {...props} />
  </FieldContext>
);

/**
 * `useFormState` subscribes the calling component to this field, so it renders again when the
 * error changes. An id of "x" gives "x-form-item" for the control, and the same with a suffix for
 * its texts.
 */
export function useFormField() {
  const name = useContext(FieldContext);
  const id = useContext(ItemContext);
  if (name === null) throw new Error('useFormField should be used within <FormField>');
  if (id === null) throw new Error('useFormField should be used within <FormItem>');
  const form = useFormContext();
  const formState = useFormState({ control: form.control, name });
  return {
    id,
    name,
    formItemId: `${id}-form-item`,
    formDescriptionId: `${id}-form-item-description`,
    formMessageId: `${id}-form-item-message`,
    ...form.getFieldState(name, formState),
  };
}

export const FormItem = ({ className, ...props }: ComponentProps<'div'>) => (
  <ItemContext value={useId()}>
    <div className={mergeClassNames('flex flex-col gap-2', className)} {...props} />
  </ItemContext>
);
FormItem.displayName = 'FormItem';

export const FormLabel = ({ className, ...props }: ComponentProps<typeof Label>) => {
  const { error, formItemId } = useFormField();
  return (
    <Label htmlFor={formItemId} className={mergeClassNames(error && 'text-danger', className)} {...props} />
  );
};
FormLabel.displayName = 'FormLabel';

/** Connects an input to the label and messages of its field. */
export const FormControl = (props: ComponentProps<typeof Slot.Root>) => {
  // `Slot.Root` renders no element of its own but passes these attributes to its single child. The
  // message is referenced only while there is an error.
  const { error, formItemId, formDescriptionId, formMessageId } = useFormField();
  return (
    <Slot.Root
      id={formItemId}
      aria-describedby={error ? `${formDescriptionId} ${formMessageId}` : formDescriptionId}
      aria-invalid={!!error}
      {...props}
    />
  );
};
FormControl.displayName = 'FormControl';

export const FormDescription = ({ className, ...props }: ComponentProps<'p'>) => (
  <p
    id={useFormField().formDescriptionId}
    className={mergeClassNames('text-sm text-muted-foreground', className)}
    {...props}
  />
);
FormDescription.displayName = 'FormDescription';

export const FormMessage = ({ className, children, ...props }: ComponentProps<'p'>) => {
  const { error, formMessageId } = useFormField();
  // An error takes precedence over `children`. If it has no message, nothing is shown, not even
  // `children`.
  const body = error ? (error.message ?? '') : children;
  if (!body) return null;
  return (
    <p
      id={formMessageId}
      role={error ? 'alert' : undefined}
      className={mergeClassNames('text-sm font-medium text-danger', className)}
      {...props}
    >
      {body}
    </p>
  );
};
FormMessage.displayName = 'FormMessage';
