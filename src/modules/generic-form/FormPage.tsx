import { DSGrid, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import type { FormInput, FormPageConfig } from '~/services/forms/types';

import type { FormControl } from './answers';
import { renderFormDecorator } from './components/form-decorators';
import { FormGridSelect } from './components/FormGridSelect';
import { FormListSelect } from './components/FormListSelect';
import { FormSlider } from './components/FormSlider';
import { getVisibleComponents } from './form-flow';

interface Props {
  control: FormControl;
  page: FormPageConfig;
  /** Whether this page comes later in the form than the one that was shown before. */
  isLaterPage: boolean;
}

/** Shows a page of the form. Conditions are checked when the page renders, not after each answer. */
export function FormPage({ control, page, isLaterPage }: Props) {
  const components = getVisibleComponents(page.components, control.getValues());
  return (
    <Moving motion={isLaterPage ? fromRight : fromLeft} style={styles.page}>
      {components.map((component, index) => {
        const viewKey = String(index);
        return (
          <Fragment key={viewKey}>
            {component.category === 'input'
              ? renderFormInput(component, viewKey, control)
              : renderFormDecorator(component)}
          </Fragment>
        );
      })}
    </Moving>
  );
}

function renderFormInput(component: FormInput, viewKey: string, control: FormControl) {
  switch (component.type) {
    case 'singleSelectText':
    case 'multiSelectText':
      return <FormListSelect component={component} viewKey={viewKey} control={control} />;
    case 'slider':
      return <FormSlider component={component} viewKey={viewKey} control={control} />;
    default:
      return <FormGridSelect component={component} viewKey={viewKey} control={control} />;
  }
}

const ENTER_MS = 300;
const comeFrom = (distance: number): Motion => ({
  opacity: [0, { to: 1, lasts: ENTER_MS }],
  translateX: [distance, { to: 0, lasts: ENTER_MS }],
});
const fromRight = comeFrom(DSGrid[24]);
const fromLeft = comeFrom(-DSGrid[24]);

const styles = StyleSheet.create({ page: { gap: DSGrid[16], paddingTop: DSGrid[24] } });
