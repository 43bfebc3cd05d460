import { DSGrid, DSText } from 'design-system';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { CharacterScene } from './CharacterScene';
import { PageButton } from './PageButton';
import { PageFrame } from './PageFrame';
import { PageTitle } from './PageTitle';

const ROOM_FOR_BAR = 120;

export interface CharacterTemplateProps {
  /** With tags, like all texts of the pages. */
  text: string;
  subText?: string;
  imageSource: ImageSourcePropType;
  buttonText: string;
  /** Without it the page has no buttons. */
  onPress?: () => unknown;
  /** Names the page in what is reported. */
  pageName: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** A bar lies over the top of the page. */
  hasOverlayHeader?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => unknown;
  accessibilityLabelSecondaryButton?: string;
  accessibilityHintSecondaryButton?: string;
}

/** The character says something. */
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
    <>
      <CharacterScene source={imageSource} />
      <PageFrame
        paddingTop={hasOverlayHeader ? ROOM_FOR_BAR : 0}
        contentStyle={styles.content}
        footer={footer}
      >
        <PageTitle typography="nantesH4Light" textAlign="center">
          {text}
        </PageTitle>
        {subText ? (
          <DSText isMarkdownEnabled typography="p2Light" textAlign="center">
            {subText}
          </DSText>
        ) : null}
      </PageFrame>
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: DSGrid[16], paddingHorizontal: DSGrid[24] },
});
