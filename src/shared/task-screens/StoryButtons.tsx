import { DSButton, DSColumn, DSGrid, DSLinkButton } from 'design-system';

export interface StoryAnswer {
  text: string;
  onPress: () => unknown;
}

interface Props {
  confirm: StoryAnswer;
  /** The other answer, which fewer members give. */
  otherwise?: StoryAnswer;
}

/** The buttons of a story page that asks something. */
export function StoryButtons({ confirm, otherwise }: Props) {
  return (
    <DSColumn style={{ gap: DSGrid[16] }}>
      <DSButton variant="primary" size="xl" {...confirm} />
      {otherwise ? <DSLinkButton size="xl" {...otherwise} /> : null}
    </DSColumn>
  );
}
