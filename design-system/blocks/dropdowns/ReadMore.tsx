import { View } from 'react-native';

import { DSLinkButton } from '../buttons/DSLinkButton';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';

interface Props {
  title: string;
  titleTypography: TypographyName;
  isOpen: boolean;
  onPress: () => void;
}

export function ReadMore({ title, titleTypography, isOpen, onPress }: Props) {
  return (
    <View style={{ gap: DSGrid[12] }}>
      <DSText typography={titleTypography} numberOfLines={isOpen ? undefined : 3}>
        {title}
      </DSText>
      <DSLinkButton
        size="s"
        text={isOpen ? 'Read less' : 'Read more'}
        iconName={isOpen ? 'ArrowUpSmallCentreAligned' : 'ArrowDownSmallCentreAligned'}
        iconPosition="right"
        shouldFitContainer={false}
        accessibilityLabel={title}
        accessibilityHint="Press to expand the section"
        onPress={onPress}
      />
    </View>
  );
}
