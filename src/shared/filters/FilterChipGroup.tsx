import { DSChipGroup, DSGrid, DSTextBlock } from 'design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props<Filter extends string> extends Omit<
  ComponentProps<typeof DSChipGroup<Filter>>,
  'size' | 'unselectedColor'
> {
  title: string;
}

/** A group of filters with a title. */
export const FilterChipGroup = <Filter extends string>({ title, ...group }: Props<Filter>) => (
  <View style={{ gap: DSGrid[16] }}>
    <DSTextBlock size="M" title={title} />
    <DSChipGroup {...group} size="M" unselectedColor="surfacePrimary" />
  </View>
);
