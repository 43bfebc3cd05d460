import { DSColors, DSTypography } from 'design-system';

import {
  setBugReportFeedbackEnabled,
  setBugReportForm,
  setBugReportMetadata,
  setBugReportTheme,
  startBugReports,
} from '~/platform/bug-reports';
import { settings } from '~/platform/settings';
import { buildIsOfType, BuildName, revisionId } from '~/utils/build-info';

import { classicReportForm, freemiumReportForm } from './report-form';

/**
 * Turns on bug reports in alpha, QA and debug builds. In other builds, `isAllowed` decides, but they stay off
 * in stage builds.
 */
export function enableShakebugs(isAllowed: boolean) {
  const isOn = (isAllowed && !buildIsOfType('stage')) || buildIsOfType('alpha', 'qa', 'debug');
  setBugReportMetadata('environment', BuildName);
  setBugReportMetadata('revision', revisionId ?? 'none');
  setBugReportFeedbackEnabled(isOn);
  if (isOn && settings.bugReportKey) startBugReports(settings.bugReportKey);
}

function setShakeTheme() {
  setBugReportTheme({
    fontFamilyBold: DSTypography.p2Regular.fontFamily,
    fontFamilyMedium: DSTypography.p2Light.fontFamily,
    backgroundColor: DSColors.surfacePrimary,
    secondaryBackgroundColor: DSColors.surfaceSecondary,
    textColor: DSColors.textPrimary,
    secondaryTextColor: DSColors.textSecondary,
    accentColor: DSColors.primaryBrandDefault,
    accentTextColor: DSColors.textPrimary,
    outlineColor: DSColors.borderPrimary,
  });
}

/** Sets the report form and its colours for the Classic edition. */
export function setupShakebugs() {
  setBugReportForm(classicReportForm);
  setShakeTheme();
}

/** Sets the report form and its colours for the Freemium edition. */
export function setupFreemiumShakebugs() {
  setBugReportForm(freemiumReportForm);
  setShakeTheme();
}
