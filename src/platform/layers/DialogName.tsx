interface Props {
  name?: string;
}

/** A phone reads a dialog from its top. */
export const DialogName = (_props: Props) => null;
