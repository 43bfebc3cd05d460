import { DSGrid, DSScreen, DSSpacer } from 'design-system';

import { CharacterTemplate, type CharacterTemplateProps } from '../page-templates/CharacterTemplate';

/** The character greets the member at the end of the road. */
export function GreetingScreen(props: CharacterTemplateProps) {
  return (
    <DSScreen
      scrollDisabled
      disableInsets
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSSpacer size={DSGrid[72]} orientation="column" />}
    >
      <CharacterTemplate {...props} />
    </DSScreen>
  );
}
