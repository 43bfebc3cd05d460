import { StyleSheet, View } from 'react-native';

import { DSAccordion } from '../accordion/DSAccordion';
import { DSHeader } from '../lists/DSHeader';
import { DSText } from '../text/DSText';
import type { TypographyName } from '../tokens/typography';
import { DSGrid } from '../tokens/spacing';
import { DSRotatableArrow } from '../visuals/DSRotatableArrow';
import type { DSTextDropdownProps } from './DSTextDropdown';

interface Props extends Pick<
  DSTextDropdownProps,
  'title' | 'body' | 'bodyTypography' | 'iconName' | 'rotatableArrowVariant' | 'content'
> {
  titleTypography: TypographyName;
  isOpen: boolean;
  onPress: () => void;
}

export function HeaderDropdown({
  title,
  titleTypography,
  body,
  bodyTypography = 'p2Light',
  iconName,
  rotatableArrowVariant = 'quaternary',
  content,
  isOpen,
  onPress,
}: Props) {
  return (
    <View>
      <DSHeader
        header={title}
        headerTypography={titleTypography}
        iconName={iconName}
        accessibilityLabel={title}
        accessibilityHint="Press to expand the section"
        aria-expanded={isOpen}
        onPress={onPress}
        rightItemProps={{
          type: 'component',
          renderComponent: () => (
            <DSRotatableArrow variant={rotatableArrowVariant} size="s" isOpen={isOpen} />
          ),
        }}
      />
      <DSAccordion isExpanded={isOpen}>
        {content}
        {content !== null && body ? (
          <DSText typography={bodyTypography} style={styles.body}>
            {body}
          </DSText>
        ) : null}
      </DSAccordion>
    </View>
  );
}

const styles = StyleSheet.create({ body: { marginTop: DSGrid[8] } });
