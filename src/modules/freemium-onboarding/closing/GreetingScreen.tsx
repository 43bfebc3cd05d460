import { DSGrid, DSSpacer } from 'design-system';

import { PageScreen } from '~/shared/onboarding/PageScreen';

import { CharacterTemplate, type CharacterTemplateProps } from '../page-templates/CharacterTemplate';

/** The character greets the member at the end of the road. */
export function GreetingScreen(props: CharacterTemplateProps) {
  return (
    <PageScreen stickyHeader={<DSSpacer size={DSGrid[72]} orientation="column" />}>
      <CharacterTemplate {...props} />
    </PageScreen>
  );
}
