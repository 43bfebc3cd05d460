import { DSText } from 'design-system';

interface Props {
  /** With all that stands between it and the value. */
  label: string;
  /** Nothing shows where it is missing. */
  value?: string | number;
}

export const LabelledValue = ({ label, value }: Props) => (
  <DSText typography="p2Light" selectable>
    {label}
    <DSText typography="p2Regular">{value}</DSText>
  </DSText>
);
