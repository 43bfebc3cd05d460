// React Native's own queue stalls in the browser and is gone from phones. The design system needs one too, so it
// keeps it, and whoever moves things tells it.
export { afterInteractions, startInteraction } from 'design-system/legacy/utils/after-interactions';
