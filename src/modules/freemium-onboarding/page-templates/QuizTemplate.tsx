import { DSButton, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onboardingImages } from '~/shared/onboarding/onboarding-images';

import type { QuestionOption } from '../questions/question';
import { CommitmentCelebration } from './CommitmentCelebration';
import { PageFrame } from './PageFrame';
import { PageTitle } from './PageTitle';
import { QuizOptionSimple } from './QuizOptionSimple';
import { useTopPadding } from './use-top-padding';

/** Space below the options, so that the last one can be scrolled away from the footer. */
const ROOM_FOR_FOOTER = DSGrid[24] + 120;

export interface QuizTemplateProps {
  pageTitle: string;
  options: readonly QuestionOption[];
  selectedOptionKey?: string;
  onPressOption: (option: QuestionOption) => void;
  buttonText: string;
  /** Without it the page has no footer. */
  onPressCTA?: () => unknown;
  defaultCelebrationText?: string;
  hasOverlayHeader?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Asks a question to which the member selects one answer. */
export function QuizTemplate({
  pageTitle,
  options,
  selectedOptionKey,
  onPressOption,
  buttonText,
  onPressCTA,
  defaultCelebrationText,
  hasOverlayHeader = false,
  accessibilityLabel,
  accessibilityHint,
}: QuizTemplateProps) {
  const { bottom } = useSafeAreaInsets();
  const selectedOption = options.find(({ key }) => key === selectedOptionKey);
  const celebrationText = selectedOption?.celebrationText ?? defaultCelebrationText;

  const footer = onPressCTA && (
    <View style={styles.footer}>
      {celebrationText ? (
        <CommitmentCelebration text={celebrationText} imageSource={onboardingImages.jivFullBodyWave} />
      ) : null}
      <DSButton
        variant="secondary"
        size="xl"
        text={buttonText}
        isDisabled={selectedOptionKey === undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        onPress={onPressCTA}
      />
    </View>
  );
  return (
    <PageFrame
      paddingTop={useTopPadding(hasOverlayHeader)}
      contentStyle={[styles.content, { paddingBottom: Math.max(ROOM_FOR_FOOTER, bottom) }]}
      footer={footer}
    >
      <PageTitle typography="nantesH4Light">{pageTitle}</PageTitle>
      <View style={styles.options}>
        {options.map((option) => (
          <QuizOptionSimple
            key={option.key}
            title={option.title}
            icon={option.icon}
            emoji={option.emoji}
            subtext={option.subtext}
            isSelected={option.key === selectedOptionKey}
            onPress={() => onPressOption(option)}
          />
        ))}
      </View>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: DSGrid[32], paddingHorizontal: DSDefaultScreenHorizontalPadding },
  footer: { gap: DSGrid[8] },
  options: { gap: DSGrid[8] },
});
