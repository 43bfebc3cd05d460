// All that screens import of the design system; single files only for what isn't named here. Each line is
// read by `direct-imports.cjs`, so it says which names come from which file, and no more.

export { DSBackdrop, DSColors, colorPalette as DSColorPalette } from './legacy/tokens/colors';
export {
  DSBorderRadius,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreenColumn,
  DSShadowStyleByElevation,
} from './legacy/tokens/spacing';
export { DSTypography } from './legacy/tokens/typography';

export { DSColumn } from './legacy/layout/DSColumn';
export { DSRow } from './legacy/layout/DSRow';
export { DSSpacer } from './legacy/layout/DSSpacer';

export { DSRenderHtml } from './legacy/text/DSRenderHtml';
export { DSText } from './legacy/text/DSText';
export { DSTextBlock } from './legacy/text/DSTextBlock';
export { TextLink } from './legacy/text/TextLink';

export { DSIcon, isDSIconName } from './legacy/icon/DSIcon';

export { DSButton } from './legacy/buttons/DSButton';
export { DSLinkButton } from './legacy/buttons/DSLinkButton';
export { DSRadioButton } from './legacy/buttons/DSRadioButton';
export { DSRoundButton } from './legacy/buttons/DSRoundButton';

export { DSAccordion } from './legacy/accordion/DSAccordion';

export { DSImage } from './legacy/media/DSImage';

export { DSChip } from './legacy/chips/DSChip';
export { DSLabel } from './legacy/chips/DSLabel';

export { DSPressableScale } from './legacy/touch/DSPressableScale';
export { DSSlider } from './legacy/touch/DSSlider';

export { DSDivider } from './legacy/visuals/DSDivider';
export { DSOverlay } from './legacy/visuals/DSOverlay';
export { DSRectLoader } from './legacy/visuals/DSRectLoader';
export { DSRotatableArrow } from './legacy/visuals/DSRotatableArrow';
export { DSRotatingLoader } from './legacy/visuals/DSRotatingLoader';
export { KivActivityIndicator } from './legacy/visuals/KivActivityIndicator';
export { SquareWithCorners } from './legacy/visuals/SquareWithCorners';

export { CountingNumber } from './motion/CountingNumber';
export { FadeIn } from './motion/FadeIn';
export { FadingPresence } from './motion/FadingPresence';
export { LoopingMotion } from './motion/LoopingMotion';
export { Moving } from './motion/Moving';

export { DSActionCard } from './legacy/cards/DSActionCard';
export { DSActivityCard } from './legacy/cards/DSActivityCard';
export { DSCard } from './legacy/cards/DSCard';
export { DSCardHeader } from './legacy/cards/DSCardHeader';
export { DSSliderCard } from './legacy/cards/DSSliderCard';
export { DSVideoThumbnailCard } from './legacy/cards/DSVideoThumbnailCard';

export { DSCardItem } from './legacy/food/DSCardItem';
export { ConfidenceVariant, DSFoodImage, FoodImageVariant } from './legacy/food/DSFoodImage';
export { DSFoodItemCard } from './legacy/food/DSFoodItemCard';

export { DSFoodResponseCard } from './legacy/food-responses/DSFoodResponseCard';
export { FoodResponseIconMap } from './legacy/food-responses/response-maps';

export { DSSemiCircularScore } from './legacy/gauges/DSSemiCircularScore';
export { DSHorizontalScaleChart } from './legacy/scale-chart/DSHorizontalScaleChart';

export { DSDishScore } from './legacy/scores/DSDishScore';
export { DSFoodScore } from './legacy/scores/DSFoodScore';

export { DSChipGroup } from './legacy/controls/DSChipGroup';
export { DSQuantityAdjuster } from './legacy/controls/DSQuantityAdjuster';
export { DSRadioButtonGroup } from './legacy/controls/DSRadioButtonGroup';
export { DSSegmentedSwitch } from './legacy/controls/DSSegmentedSwitch';
export { DSShutterButton } from './legacy/controls/DSShutterButton';
export { DSTickBox } from './legacy/controls/DSTickBox';
export { ToggleSwitch } from './legacy/controls/ToggleSwitch';

export { DSExpandableImage } from './legacy/expandable-image/DSExpandableImage';

export { DSHorizontalStepper } from './legacy/progress/DSHorizontalStepper';
export { DSProgressBar } from './legacy/progress/DSProgressBar';
export { DSSegmentedProgressBar } from './legacy/progress/DSSegmentedProgressBar';

export { DSBottomActions } from './legacy/stories/DSBottomActions';
export { DSStoryCarousel } from './legacy/stories/DSStoryCarousel';
export { DSStoryInformationPage } from './legacy/stories/DSStoryInformationPage';

export { DSHeader } from './legacy/lists/DSHeader';
export { DSListItem } from './legacy/lists/DSListItem';
export { DSMiniFoodItem } from './legacy/lists/DSMiniFoodItem';
export { VerticalFlatList } from './legacy/lists/VerticalFlatList';

export { DSTextDropdown } from './legacy/dropdowns/DSTextDropdown';
export { DSTextDropdownList } from './legacy/dropdowns/DSTextDropdownList';

export { DSTextField } from './legacy/inputs/DSTextField';
export { DSTextInput } from './legacy/inputs/DSTextInput';
export { DSTextOverlay } from './legacy/inputs/DSTextOverlay';

export { DSTabs } from './legacy/tabs/DSTabs';

export { DSAnnouncement } from './legacy/announcements/DSAnnouncement';
export { DSFeedback } from './legacy/feedback/DSFeedback';
export { DSMessage } from './legacy/chat/DSMessage';
export { DSToast } from './legacy/toast/DSToast';

export { DSScreen } from './legacy/screen/DSScreen';
export { DSScreenLoader } from './legacy/screen/DSScreenLoader';
export { hexToRGBA } from './legacy/screen/hex-to-rgba';
export { useStickyNavScrollHandler } from './legacy/screen/scroll-offset';
export { buildTopNavigationRoundButtonItems } from './legacy/top-navigation/build-round-button-items';
export { DSTopNavigation } from './legacy/top-navigation/DSTopNavigation';

export { useIsMounted } from './legacy/utils/use-is-mounted';
export { Unit } from '~/domain/meal/unit';
