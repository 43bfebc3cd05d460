import { DSColorPalette } from 'design-system';
import { useState } from 'react';

import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import { useCompanionComponent, useComponentPayload } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';
import { CompanionPodcastSnippetCard } from './CompanionPodcastSnippetCard';

/** A rail of podcasts with experts. */
export function CompanionPodcasts() {
  const { name: componentName } = useCompanionComponent().companionComponent;
  const podcasts = useComponentPayload()?.podcasts;
  const [colors] = useState(generateRandomBackgroundColors);
  if (!podcasts) throw new Error(`No podcasts found in companion component: ${componentName}`);
  return (
    <CompanionRail
      title={t('companion.podcasts.title')}
      data={podcasts}
      renderContent={(podcast, index) => (
        <CompanionPodcastSnippetCard
          podcast={podcast}
          index={index}
          backgroundColor={colors[index % colors.length]!}
        />
      )}
    />
  );
}

const { brand, decorative, system } = DSColorPalette;

function generateRandomBackgroundColors(): string[] {
  const colors = [
    brand.yellow[200],
    decorative.lime[300],
    decorative.orange[300],
    decorative.pink[300],
    decorative.brown[300],
    decorative.purple[300],
    decorative.teal[300],
    system.violet[100],
    system.indigo[100],
    brand.blue[100],
  ];
  for (let last = colors.length - 1; last > 0; last -= 1) {
    const other = Math.floor(Math.random() * (last + 1));
    [colors[last], colors[other]] = [colors[other]!, colors[last]!];
  }
  return colors;
}
