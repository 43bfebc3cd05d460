interface Props {
  name?: string;
}

/** Does nothing: on phones, screen readers read a dialog from its top. */
export const DialogName = (_props: Props) => null;
