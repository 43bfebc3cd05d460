import { DSText } from 'design-system';

interface Props {
  /** Includes the separator before the value, such as ": ". */
  label: string;
  /** If it is missing, only the label is shown. */
  value?: string | number;
}

export const LabelledValue = ({ label, value }: Props) => (
  <DSText typography="p2Light" selectable>
    {label}
    <DSText typography="p2Regular">{value}</DSText>
  </DSText>
);
