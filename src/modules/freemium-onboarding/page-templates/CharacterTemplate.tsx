import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CharacterScene } from './CharacterScene';
import { PageButton } from './PageButton';
import { PageTitle } from './PageTitle';
import { useTopPadding } from './use-top-padding';

export interface CharacterTemplateProps {
  /** May contain tags (see `isMarkdownEnabled` of `DSText`), like all texts of the pages. */
  text: string;
  subText?: string;
  imageSource: ImageSourcePropType;
  buttonText: string;
  /** Without it the page has no buttons. */
  onPress?: () => unknown;
  /** Name of the page in analytics events. */
  pageName: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** If true, leaves room for a bar that lies over the top of the page. */
  hasOverlayHeader?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => unknown;
  accessibilityLabelSecondaryButton?: string;
  accessibilityHintSecondaryButton?: string;
}

/** Shows the character with a text and up to two buttons. */
export function CharacterTemplate({
  text,
  subText,
  imageSource,
  buttonText,
  onPress,
  pageName,
  accessibilityLabel,
  accessibilityHint,
  hasOverlayHeader = false,
  secondaryButtonText,
  onPressSecondaryButton,
  accessibilityLabelSecondaryButton,
  accessibilityHintSecondaryButton,
}: CharacterTemplateProps) {
  const footer = onPress && (
    <>
      <PageButton
        pageName={pageName}
        tapLocation="primary_cta"
        text={buttonText}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
      />
      {secondaryButtonText ? (
        <PageButton
          pageName={pageName}
          tapLocation="secondary_cta"
          text={secondaryButtonText}
          onPress={onPressSecondaryButton}
          accessibilityLabel={accessibilityLabelSecondaryButton}
          accessibilityHint={accessibilityHintSecondaryButton}
        />
      ) : null}
    </>
  );
  return (
    <CharacterScene source={imageSource} paddingTop={useTopPadding(hasOverlayHeader)} footer={footer}>
      <View style={styles.texts}>
        <PageTitle typography="nantesH4Light" textAlign="center">
          {text}
        </PageTitle>
        {subText ? (
          <DSText isMarkdownEnabled typography="p2Light" textAlign="center">
            {subText}
          </DSText>
        ) : null}
      </View>
    </CharacterScene>
  );
}

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: DSGrid[16], paddingHorizontal: DSGrid[24] },
});
