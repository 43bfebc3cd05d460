import { useIsFocused } from '@react-navigation/native';
import { DSGrid, DSStoryCarousel, DSStoryInformationPage } from 'design-system';
import type { DSButtonProps } from 'design-system/blocks/buttons/DSButton';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { StoryCarouselHandle, StoryPage } from 'design-system/blocks/stories/DSStoryCarousel';
import { IsPageInView } from 'design-system/blocks/stories/story-page-context';
import type { VideoPlayer } from 'expo-video';
import { use, useMemo, useRef, type ComponentProps, type ReactNode, type Ref, type RefObject } from 'react';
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
  /** Passed to `onPageChanged`. */
  id?: string;
}

export interface InformationPage extends PageBase {
  /** If true, members can't swipe away from the page. They need its buttons. */
  isLocked?: boolean;
  image?: ImageSourcePropType;
  miniTitle: string;
  title: string;
  hasTagLine?: boolean;
  body?: string;
  /** Used instead of `body` for a text with `<bold>` or `<small>` words. */
  richBody?: TranslationKey;
  bullets?: readonly { icon: IconName; text: TranslationKey }[];
  /** Shown below the texts. */
  content?: ReactNode;
  /** Buttons of the page. They replace the arrows. */
  foot?: ReactNode;
  /** Buttons that complete the task. Only shown in the mode `Incomplete`. */
  finish?: ComponentProps<typeof StoryButtons>;
}

type FilmButton = Omit<DSButtonProps, 'variant' | 'size'>;

export interface FilmPage extends PageBase {
  film: StoryVideoTitleKey;
  progressText?: string;
  /** If true, the story turns to the next page when the film ends. */
  turnsPageAtEnd?: boolean;
  /** Called when the film ends. Ignored if `turnsPageAtEnd` is true. */
  onFinish?: () => void;
  playerRef?: Ref<VideoPlayer>;
  /** Replaces the arrows. */
  button?: FilmButton;
  /** A second button for another answer. Needs `button`. */
  otherwise?: FilmButton;
}

export type TaskPage = InformationPage | FilmPage;

interface Props {
  pages: readonly TaskPage[];
  mode: TaskScreenMode;
  tagLineLabel?: string;
  /** Called instead of going back. If `null`, members can't close the story. */
  onClose?: (() => void) | null;
  onPageChanged?: (pageId: string | undefined) => void;
  /** Lets the caller's buttons turn the page. */
  story?: Story;
}

type Story = RefObject<StoryCarouselHandle | null>;

/** Shows the instructions of a task, page by page. Only the film on the current page plays. */
export function TaskStory({ pages, mode, tagLineLabel, onClose, onPageChanged, story }: Props) {
  const navigation = useAppNavigation();
  const ownStory = useRef<StoryCarouselHandle>(null);
  const carousel = story ?? ownStory;
  const drawnPages = useMemo(
    () =>
      pages.map((page, index): StoryPage => {
        const pageId = page.id ?? `page-${index}`;
        if ('film' in page) {
          const { progressText, button, otherwise } = page;
          return {
            pageId,
            page: <Film {...page} carousel={carousel} />,
            colorMode: 'Dark',
            showArrows: !button && pages.length > 1,
            progressBarText: progressText,
            bottomActions: button && {
              buttons: [
                // On a film, the dark text of an outlined button would be hard to read.
                ...(otherwise ? [{ variant: 'quaternary', size: 'xl', ...otherwise } as const] : []),
                { variant: 'primary', size: 'xl', ...button },
              ],
            },
          };
        }
        return {
          pageId,
          isLocked: page.isLocked,
          page: <Information {...page} mode={mode} tagLineLabel={tagLineLabel} />,
          colorMode: 'Light',
          showArrows: !page.foot && !page.finish,
        };
      }),
    [pages, mode, tagLineLabel, carousel],
  );
  return (
    <DSStoryCarousel
      ref={carousel}
      pages={drawnPages}
      onPressClose={onClose === undefined ? navigation.goBack : (onClose ?? undefined)}
      onPageChanged={({ pageId }) => onPageChanged?.(pageId)}
      optimizeNumberOfItemsToRender
    />
  );
}

function Film({ film, turnsPageAtEnd, onFinish, playerRef, carousel }: FilmPage & { carousel: Story }) {
  const { streamingUrl, subtitlesUrl } = useStoryVideoContentForKey(film);
  const isInView = use(IsPageInView);
  const isFocused = useIsFocused();
  return (
    <View style={styles.film}>
      <StoryVideoPage
        url={streamingUrl}
        subtitleUrl={subtitlesUrl}
        shouldPlay={isFocused && isInView}
        onFinish={turnsPageAtEnd ? () => carousel.current?.nextPage() : onFinish}
        carouselRef={carousel}
        videoPlayerRef={playerRef}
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

// Light pages end a little above the bottom of the screen. A film fills the screen.
const styles = StyleSheet.create({ film: { flex: 1, marginBottom: -DSGrid[8] } });
