import type { ControllerFieldState, ControllerRenderProps } from 'react-hook-form';

interface Controlled {
  field: Pick<ControllerRenderProps, 'value' | 'onChange' | 'onBlur'>;
  fieldState: ControllerFieldState;
}

/**
 * Returns the props that connect an input to its form field. Errors only appear after the member has left the
 * field.
 */
export const toInputProps = ({ field, fieldState }: Controlled) => ({
  value: field.value as string,
  onChangeText: field.onChange,
  onBlur: field.onBlur,
  error: fieldState.isTouched && fieldState.invalid,
  errorMessage: fieldState.isTouched ? fieldState.error?.message : undefined,
});
