import { DSButton, DSColumn, DSGrid, DSLinkButton } from 'design-system';

export interface StoryAnswer {
  text: string;
  onPress: () => unknown;
}

interface Props {
  confirm: StoryAnswer;
  /** The other answer, which fewer members give. */
  otherwise?: StoryAnswer;
  /** A link for those who aren't there yet: to read on, or to wait. */
  above?: StoryAnswer;
}

/** The buttons of a story page that asks something. */
export function StoryButtons({ confirm, otherwise, above }: Props) {
  return (
    <DSColumn style={{ gap: DSGrid[16] }}>
      {above ? <DSLinkButton size="xl" {...above} /> : null}
      <DSButton variant="primary" size="xl" {...confirm} />
      {otherwise ? <DSLinkButton size="xl" {...otherwise} /> : null}
    </DSColumn>
  );
}
