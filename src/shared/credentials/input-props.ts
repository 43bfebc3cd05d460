import type { ControllerFieldState, ControllerRenderProps } from 'react-hook-form';

interface Controlled {
  field: Pick<ControllerRenderProps, 'value' | 'onChange' | 'onBlur'>;
  fieldState: ControllerFieldState;
}

/** Binds an input to its field of the form. What is wrong with it is told once the member has left it. */
export const toInputProps = ({ field, fieldState }: Controlled) => ({
  value: field.value as string,
  onChangeText: field.onChange,
  onBlur: field.onBlur,
  error: fieldState.isTouched && fieldState.invalid,
  errorMessage: fieldState.isTouched ? fieldState.error?.message : undefined,
});
