import { DSButton, DSColumn, DSGrid, DSLinkButton } from 'design-system';

export interface StoryAnswer {
  text: string;
  onPress: () => unknown;
}

interface Props {
  confirm: StoryAnswer;
  /** A second answer, as a link below the button. */
  otherwise?: StoryAnswer;
  /** Another answer, as a link above the button. For example, to read more or to wait. */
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
