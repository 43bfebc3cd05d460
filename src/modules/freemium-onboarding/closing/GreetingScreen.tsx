import { DSGrid, DSSpacer } from 'design-system';

import { PageScreen } from '~/shared/onboarding/PageScreen';

import { CharacterTemplate, type CharacterTemplateProps } from '../page-templates/CharacterTemplate';

/** Shows the character with a greeting, at the end of the onboarding. */
export function GreetingScreen(props: CharacterTemplateProps) {
  return (
    <PageScreen stickyHeader={<DSSpacer size={DSGrid[72]} orientation="column" />}>
      <CharacterTemplate {...props} />
    </PageScreen>
  );
}
