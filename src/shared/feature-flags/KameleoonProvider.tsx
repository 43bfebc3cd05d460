import { KameleoonBQAudienceData } from './KameleoonBQAudienceData';
import { KameleoonFlagReporter } from './KameleoonFlagReporter';
import { KameleoonMixpanelCohortsMapper } from './KameleoonMixpanelCohortsMapper';

interface Props {
  /** If true, the member's details aren't loaded. */
  shouldSkip?: boolean;
}

/** Tells the experiments service who the member is; screens read its flags with `useKameleoonFlag`. */
export function KameleoonProvider({ shouldSkip = false }: Props) {
  return (
    <>
      <KameleoonFlagReporter shouldSkip={shouldSkip} />
      <KameleoonMixpanelCohortsMapper />
      <KameleoonBQAudienceData />
    </>
  );
}
