import { DSColumn, DSGrid, DSScreen, DSScreenColumn, DSText, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { BetaTag } from '~/shared/scores/BetaTag';
import { ProcessingRiskIndicator } from '~/shared/scores/ProcessingRiskIndicator';
import '~/translations/en/score-explanation';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { CardRail } from './CardRail';
import { faqs, processingRiskCards, scoreExplanationCards } from './explanation-content';
import { ExplanationCard } from './ExplanationCard';
import { ScoreExplanationCard } from './ScoreExplanationCard';

const SectionTitle = ({ children }: { children: string }) => (
  <DSText typography="lotaH5Regular" accessibilityRole="header">
    {children}
  </DSText>
);

/** Explains the scores of meals and foods, and how processing is rated. */
export function ScoreExplanationScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen backgroundColor="surfaceSecondary" horizontalPadding={false}>
      <View style={DSScreenColumn}>
        <DSTopNavigation colorVariant="transparent" back={navigation.goBack} />
      </View>
      <DSColumn style={styles.page}>
        <DSColumn style={styles.text}>
          <DSText typography="lotaH4Regular" accessibilityRole="header">
            {t('score-explanation-screen.page-title')}
          </DSText>
          <DSText typography="p2Light">{t('score-explanation-screen.page-description')}</DSText>
        </DSColumn>

        <DSColumn style={styles.section}>
          <DSColumn style={styles.text}>
            <SectionTitle>{t('score-explanation-screen.score-title')}</SectionTitle>
            <DSText typography="p2Light">{t('score-explanation-screen.score-description')}</DSText>
          </DSColumn>
          <CardRail>
            {scoreExplanationCards.map((card, place) => (
              <ScoreExplanationCard key={`${card.title}-${place}`} {...card} />
            ))}
          </CardRail>
        </DSColumn>

        <DSColumn style={styles.section}>
          <DSColumn style={styles.text}>
            <SectionTitle>{t('score-explanation-screen.processing-risk-title')}</SectionTitle>
            <DSText typography="p2Light">{t('score-explanation-screen.processing-risk-description')}</DSText>
            <View style={styles.tag}>
              <BetaTag />
            </View>
          </DSColumn>
          <CardRail>
            {processingRiskCards.map(({ title, description, upfClassification }, place) => (
              <ExplanationCard
                key={`${title}-${place}`}
                description={description}
                heading={
                  <>
                    <ProcessingRiskIndicator upfClassification={upfClassification} isMeal />
                    <DSText typography="p2Regular">{title}</DSText>
                  </>
                }
              />
            ))}
          </CardRail>
        </DSColumn>

        <DSColumn style={[styles.text, styles.section]}>
          <SectionTitle>{t('score-explanation-screen.faqs-title')}</SectionTitle>
          <DSColumn style={styles.questions}>
            {faqs.map(({ title, description }, place) => (
              <FreemiumListItem
                key={title}
                isFirst={place === 0}
                isLast={place === faqs.length - 1}
                left={
                  <DSText typography="p2Regular" style={styles.question}>
                    {title}
                  </DSText>
                }
              >
                <DSText typography="p2Light" isMarkdownEnabled>
                  {description}
                </DSText>
              </FreemiumListItem>
            ))}
          </DSColumn>
        </DSColumn>
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DSGrid[32] },
  question: { flex: 1 },
  questions: { gap: DSGrid[2] },
  section: { gap: DSGrid[24] },
  tag: { alignSelf: 'flex-start' },
  text: { ...DSScreenColumn, gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
});
