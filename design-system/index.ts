// Building blocks for screens. Import them from here: `import { DSButton } from 'design-system'`. Only import
// from a block's own file what this list doesn't contain, such as a part of the block.
//
//   blocks/   used by all screens. New blocks belong here.
//   themed/   new versions with colour themes. Screens can't use them yet: in dark mode, they would show
//             white text on white. So the linter only allows them in the gallery. Some names, such as
//             `DSButton`, exist in both folders.
//   base/     shared by both: rows and columns, touchable areas, scaled texts, drawn icons
//
// To see all blocks, run `npm run gallery`. `direct-imports.cjs` reads the lines below: each must export names
// from the file that defines them.

export { DSBackdrop, DSColors, colorPalette as DSColorPalette } from './blocks/tokens/colors';
export {
  DSBorderRadius,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreenColumn,
  DSShadowStyleByElevation,
} from './blocks/tokens/spacing';
export { DSTypography } from './blocks/tokens/typography';

export { DSColumn } from './base/DSColumn';
export { DSRow } from './base/DSRow';
export { DSSpacer } from './base/DSSpacer';

export { DSRenderHtml } from './blocks/text/DSRenderHtml';
export { DSText } from './blocks/text/DSText';
export { DSTextBlock } from './blocks/text/DSTextBlock';
export { TextLink } from './blocks/text/TextLink';

export { DSIcon, isDSIconName } from './blocks/icon/DSIcon';

export { DSButton } from './blocks/buttons/DSButton';
export { DSLinkButton } from './blocks/buttons/DSLinkButton';
export { DSRadioButton } from './blocks/buttons/DSRadioButton';
export { DSRoundButton } from './blocks/buttons/DSRoundButton';

export { DSAccordion } from './blocks/accordion/DSAccordion';

export { DSImage } from './blocks/media/DSImage';

export { DSChip } from './blocks/chips/DSChip';
export { DSLabel } from './blocks/chips/DSLabel';

export { DSPressableScale } from './blocks/touch/DSPressableScale';
export { DSSlider } from './blocks/touch/DSSlider';

export { DSDivider } from './blocks/visuals/DSDivider';
export { DSOverlay } from './blocks/visuals/DSOverlay';
export { DSRectLoader } from './blocks/visuals/DSRectLoader';
export { DSRotatableArrow } from './blocks/visuals/DSRotatableArrow';
export { DSRotatingLoader } from './blocks/visuals/DSRotatingLoader';
export { KivActivityIndicator } from './blocks/visuals/KivActivityIndicator';
export { SquareWithCorners } from './blocks/visuals/SquareWithCorners';

export { CountingNumber } from './motion/CountingNumber';
export { FadeIn } from './motion/FadeIn';
export { FadingPresence } from './motion/FadingPresence';
export { LoopingMotion } from './motion/LoopingMotion';
export { Moving } from './motion/Moving';

export { DSActionCard } from './blocks/cards/DSActionCard';
export { DSActivityCard } from './blocks/cards/DSActivityCard';
export { DSCard } from './blocks/cards/DSCard';
export { DSCardHeader } from './blocks/cards/DSCardHeader';
export { DSSliderCard } from './blocks/cards/DSSliderCard';
export { DSVideoThumbnailCard } from './blocks/cards/DSVideoThumbnailCard';

export { DSCardItem } from './blocks/food/DSCardItem';
export { ConfidenceVariant, DSFoodImage, FoodImageVariant } from './blocks/food/DSFoodImage';
export { DSFoodItemCard } from './blocks/food/DSFoodItemCard';

export { DSFoodResponseCard } from './blocks/food-responses/DSFoodResponseCard';
export { FoodResponseIconMap } from './blocks/food-responses/response-maps';

export { DSSemiCircularScore } from './blocks/gauges/DSSemiCircularScore';
export { DSHorizontalScaleChart } from './blocks/scale-chart/DSHorizontalScaleChart';

export { DSDishScore } from './blocks/scores/DSDishScore';
export { DSFoodScore } from './blocks/scores/DSFoodScore';

export { DSChipGroup } from './blocks/controls/DSChipGroup';
export { DSQuantityAdjuster } from './blocks/controls/DSQuantityAdjuster';
export { DSRadioButtonGroup } from './blocks/controls/DSRadioButtonGroup';
export { DSSegmentedSwitch } from './blocks/controls/DSSegmentedSwitch';
export { DSShutterButton } from './blocks/controls/DSShutterButton';
export { DSTickBox } from './blocks/controls/DSTickBox';
export { ToggleSwitch } from './blocks/controls/ToggleSwitch';
export { DSDateTimeWheel } from './blocks/wheel/DSDateTimeWheel';

export { DSExpandableImage } from './blocks/expandable-image/DSExpandableImage';

export { DSHorizontalStepper } from './blocks/progress/DSHorizontalStepper';
export { DSProgressBar } from './blocks/progress/DSProgressBar';
export { DSSegmentedProgressBar } from './blocks/progress/DSSegmentedProgressBar';

export { DSBottomActions } from './blocks/stories/DSBottomActions';
export { DSStoryCarousel } from './blocks/stories/DSStoryCarousel';
export { DSStoryInformationPage } from './blocks/stories/DSStoryInformationPage';

export { DSHeader } from './blocks/lists/DSHeader';
export { DSListItem } from './blocks/lists/DSListItem';
export { DSMiniFoodItem } from './blocks/lists/DSMiniFoodItem';
export { VerticalFlatList } from './blocks/lists/VerticalFlatList';

export { DSTextDropdown } from './blocks/dropdowns/DSTextDropdown';
export { DSTextDropdownList } from './blocks/dropdowns/DSTextDropdownList';

export { DSTextField } from './blocks/inputs/DSTextField';
export { DSTextInput } from './blocks/inputs/DSTextInput';
export { DSTextOverlay } from './blocks/inputs/DSTextOverlay';

export { DSTabs } from './blocks/tabs/DSTabs';

export { DSAnnouncement } from './blocks/announcements/DSAnnouncement';
export { DSFeedback } from './blocks/feedback/DSFeedback';
export { DSMessage } from './blocks/chat/DSMessage';
export { DSToast } from './blocks/toast/DSToast';

export { DSScreen } from './blocks/screen/DSScreen';
export { ScreenFoot } from './blocks/screen/ScreenFoot';
export { DSScreenLoader } from './blocks/screen/DSScreenLoader';
export { hexToRGBA } from './blocks/screen/hex-to-rgba';
export { useStickyNavScrollHandler } from './blocks/screen/scroll-offset';
export { buildTopNavigationRoundButtonItems } from './blocks/top-navigation/build-round-button-items';
export { DSTopNavigation } from './blocks/top-navigation/DSTopNavigation';

export { Touchable } from './base/Touchable';
export { useIsMounted } from './base/use-is-mounted';
export { Unit } from '~/domain/meal/unit';
