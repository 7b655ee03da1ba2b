/*
 * Renders a new password and its confirmation as two fields of the surrounding form, which must
 * name them `password` and `confirmPassword`.
 */
import { confirmPasswordRule, passwordRule } from './field-rules';
import { FormTextField } from './form-text-field';

/**
 * These keys select texts and test IDs. The key `confirm` belongs to the form field
 * `confirmPassword`.
 */
type Pair = Record<'password' | 'confirm', string>;

interface NewPasswordFieldsProps {
  autoComplete?: string;
  /** Shows the texts as labels, too, not only as placeholders. */
  showLabels?: boolean;
  texts: Pair;
  testIds?: Partial<Pair>;
}

export const NewPasswordFields = ({
  autoComplete = 'off',
  showLabels = false,
  texts,
  testIds = {},
}: NewPasswordFieldsProps) => {
  // Builds the props that both fields share, so they differ only in name, rule and dependency.
  const text = (key: keyof Pair) => ({
    type: 'password',
    autoComplete,
    placeholder: texts[key],
    label: showLabels ? texts[key] : undefined,
    'data-testid': testIds[key],
  });
  return (
    <>
      <FormTextField
        name="password"
        rule={passwordRule}
        dependentField="confirmPassword"
        {...text('password')}
      />
      <FormTextField name="confirmPassword" rule={confirmPasswordRule} {...text('confirm')} />
    </>
  );
};
