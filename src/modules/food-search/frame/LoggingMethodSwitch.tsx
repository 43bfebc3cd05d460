import { DSSegmentedSwitch } from 'design-system';
import { use } from 'react';

import { SearchScreenContext, type LoggingMethodName } from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

interface Props {
  setContentView?: (method: LoggingMethodName) => void;
  initialLoggingMethod?: LoggingMethodName;
}

const methods = [
  { name: 'photoLogging', iconName: 'Camera' },
  { name: 'textSearch', iconName: 'Search' },
] as const;

/** Switches between the camera and the search. Hidden if only one of them is available. */
export function LoggingMethodSwitch({ setContentView, initialLoggingMethod = 'textSearch' }: Props) {
  const { showFoodsOnly } = use(SearchScreenContext);
  if (!setContentView || showFoodsOnly) return null;
  return (
    <DSSegmentedSwitch
      backgroundVariant="grey"
      elements={methods.map(({ name, iconName }) => ({
        iconName,
        accessibilityLabel: t(`search-screen.logging-method.${name}`),
      }))}
      initialIndex={methods.findIndex(({ name }) => name === initialLoggingMethod)}
      onElementSelect={(index) => setContentView(methods[index]?.name ?? 'textSearch')}
    />
  );
}
