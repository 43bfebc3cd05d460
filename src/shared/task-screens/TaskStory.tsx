import { useIsFocused } from '@react-navigation/native';
import { DSGrid, DSStoryCarousel, DSStoryInformationPage } from 'design-system';
import type { DSButtonProps } from 'design-system/blocks/buttons/DSButton';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { StoryCarouselHandle, StoryPage } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef, useState, type ComponentProps, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { useStoryVideoContentForKey } from '~/shared/story-video/use-story-video-content';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation } from '~/utils/navigation';

import { StoryBulletPointText } from './StoryBulletPointText';
import { StoryButtons } from './StoryButtons';
import { StoryCustomBody } from './StoryCustomBody';
import { TaskScreenMode } from './task-screen-mode';

interface PageBase {
  /** For those who ask which page shows. */
  id?: string;
  /** Its own buttons lead on, and the way out; no swipe does. */
  isLocked?: boolean;
}

export interface InformationPage extends PageBase {
  image?: ImageSourcePropType;
  miniTitle: string;
  title: string;
  hasTagLine?: boolean;
  body?: string;
  /** In place of `body`, for a text with marked words. */
  richBody?: TranslationKey;
  bullets?: readonly { icon: IconName; text: TranslationKey }[];
  /** What else stands under the texts. */
  content?: ReactNode;
  /** Buttons of its own, in place of the arrows. */
  foot?: ReactNode;
  /** Ends the task. Only those who are doing it see its buttons. */
  finish?: ComponentProps<typeof StoryButtons>;
}

export interface FilmPage extends PageBase {
  film: StoryVideoTitleKey;
  progressText?: string;
  /** Turns the page at its end. */
  isPassing?: boolean;
  /** In place of the arrows. */
  button?: Omit<DSButtonProps, 'variant' | 'size'>;
}

export type TaskPage = InformationPage | FilmPage;

interface Props {
  pages: readonly TaskPage[];
  mode: TaskScreenMode;
  tagLineLabel?: string;
  onClose?: () => void;
  onPageChanged?: (pageId: string | undefined) => void;
  /** For buttons that turn the page. */
  story?: RefObject<StoryCarouselHandle | null>;
}

/** The instructions of a task as a list of pages. Only the film in view plays, and only it is loaded. */
export function TaskStory({ pages, mode, tagLineLabel, onClose, onPageChanged, story }: Props) {
  const navigation = useAppNavigation();
  const ownStory = useRef<StoryCarouselHandle>(null);
  const carousel = story ?? ownStory;
  const [shownPage, setShownPage] = useState<string>();
  const isFocused = useIsFocused();

  const draw = (page: TaskPage, index: number): StoryPage => {
    const pageId = page.id ?? `page-${index}`;
    if ('film' in page) {
      const { film, progressText, isPassing, button } = page;
      return {
        pageId,
        page: (
          <Film
            name={film}
            shouldPlay={isFocused && pageId === shownPage}
            onFinish={isPassing ? () => carousel.current?.nextPage() : undefined}
            carousel={carousel}
          />
        ),
        colorMode: 'Light',
        showArrows: !button,
        progressBarText: progressText,
        bottomActions: button && { buttons: [{ variant: 'primary', size: 'xl', ...button }] },
      };
    }
    return {
      pageId,
      page: <Information {...page} mode={mode} tagLineLabel={tagLineLabel} />,
      colorMode: 'Light',
      showArrows: !page.foot && !page.finish,
    };
  };

  const drawnPages = pages.map(draw);
  const isLocked = pages[drawnPages.findIndex(({ pageId }) => pageId === shownPage)]?.isLocked;
  return (
    <DSStoryCarousel
      ref={carousel}
      pages={drawnPages}
      scrollEnabled={!isLocked}
      onPressClose={onClose ?? navigation.goBack}
      onPageChanged={({ pageId }) => {
        setShownPage(pageId);
        onPageChanged?.(pageId);
      }}
      optimizeNumberOfItemsToRender
    />
  );
}

interface FilmProps {
  name: StoryVideoTitleKey;
  shouldPlay: boolean;
  onFinish?: () => void;
  carousel: RefObject<StoryCarouselHandle | null>;
}

function Film({ name, shouldPlay, onFinish, carousel }: FilmProps) {
  const { streamingUrl, subtitlesUrl } = useStoryVideoContentForKey(name);
  return (
    <View style={styles.film}>
      <StoryVideoPage
        url={streamingUrl}
        subtitleUrl={subtitlesUrl}
        shouldPlay={shouldPlay}
        onFinish={onFinish}
        carouselRef={carousel}
      />
    </View>
  );
}

function Information({
  richBody,
  bullets,
  content,
  foot,
  finish,
  hasTagLine = true,
  mode,
  tagLineLabel,
  ...texts
}: InformationPage & Pick<Props, 'mode' | 'tagLineLabel'>) {
  const ending = finish && mode === TaskScreenMode.Incomplete && <StoryButtons {...finish} />;
  return (
    <DSStoryInformationPage
      {...texts}
      tagLineLabel={hasTagLine ? tagLineLabel : undefined}
      storyCustomBody={richBody && <StoryCustomBody bodyTranslationKey={richBody} />}
      bottomView={foot ?? ending}
    >
      {bullets?.map(({ icon, text }) => (
        <StoryBulletPointText key={text} iconOrNumber={icon} i18nKey={text} />
      ))}
      {content}
    </DSStoryInformationPage>
  );
}

// Light pages end above the foot of the screen; a film fills it.
const styles = StyleSheet.create({ film: { flex: 1, marginBottom: -DSGrid[8] } });
