import { DSGrid, DSScreen, DSStoryCarousel, DSStoryInformationPage } from 'design-system';
import { ButtonRow } from 'design-system/blocks/buttons/ButtonRow';
import type { DSButtonProps } from 'design-system/blocks/buttons/DSButton';
import type { ImageSourcePropType } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useSearchNavigation, type SearchNavigation } from '~/utils/navigation';

interface Page {
  image: ImageSourcePropType;
  title: string;
  body: string;
}

interface Action {
  text: string;
  /** Opens the feature in place of its introduction. */
  open: (navigation: SearchNavigation) => void;
}

interface Props {
  /** For analytics. */
  onboardingType: string;
  pages: readonly Page[];
  main: Action;
  /** Opens the feature with an example. */
  example?: Action;
}

/**
 * Explains a feature, such as the barcode scanner, in a few pages. The last page has a button that opens this
 * feature.
 */
export function Introduction({ onboardingType, pages, main, example }: Props) {
  const navigation = useSearchNavigation();
  const track = (event: { type: string; page_id?: string; cta_type?: string }) =>
    analyticsService.track({ ...event, onboarding_type: onboardingType });

  const go = ({ open }: Action, cta_type: 'main' | 'example') => {
    open(navigation);
    track({ type: 'logging_onboarding_cta_click', cta_type });
  };
  const buttons: DSButtonProps[] = [
    { variant: 'primary', size: 'xl', text: main.text, onPress: () => go(main, 'main') },
  ];
  if (example) {
    const { text } = example;
    buttons.unshift({ variant: 'tertiary', size: 'xl', text, onPress: () => go(example, 'example') });
  }

  return (
    <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
      <DSStoryCarousel
        pages={pages.map((page, index) => {
          const isLast = index === pages.length - 1;
          return {
            pageId: `page-${index + 1}`,
            colorMode: 'Light',
            showArrows: !isLast,
            page: (
              <DSStoryInformationPage
                {...page}
                bottomView={isLast ? <ButtonRow buttons={buttons} gap={DSGrid[8]} /> : undefined}
              />
            ),
          };
        })}
        onPageChanged={({ pageId }) => track({ type: 'logging_onboarding_page_view', page_id: pageId })}
        onPressClose={() => {
          track({ type: 'logging_onboarding_exit_introduction' });
          navigation.goBack();
        }}
      />
    </DSScreen>
  );
}
