import aFewStepsImage from 'assets/images/freemium-ugc/ugc-intro.png';
import { format } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import {
  DSBorderRadius,
  DSButton,
  DSGrid,
  DSImage,
  DSRectLoader,
  DSScreen,
  DSText,
  FadeIn,
} from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetFoodCandidateQuery } from '~/services/monolith/food-candidates';
import { CloseButton } from '~/shared/app-modal/CloseButton';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { newDateWithArgs, type DateValue } from '~/utils/dates';
import { ExternalUrls } from '~/utils/external-urls';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

/** Explains why a food that the member submitted has no score. */
export function CouldNotScoreFoodScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const { id: candidateId } = useAppRoute<'CouldNotScoreFood'>().params;
  const candidate = useGetFoodCandidateQuery({ candidateId });
  return (
    <DSScreen
      stickyFooter={
        <DSButton
          variant="primary"
          size="l"
          text={t('could-not-score-food-screen.cta')}
          onPress={() => navigation.navigate('HomeTabs', { screen: 'JournalScreen' })}
        />
      }
    >
      <View style={[styles.close, { paddingTop: top + DSGrid[16] }]}>
        <CloseButton onPress={navigation.goBack} />
      </View>
      <Loaded query={candidate} isPart placeholder={<CandidateLoader />} notFound={<Candidate />}>
        {(data) => <Candidate {...data} />}
      </Loaded>
      <DSText typography="p2Light" color="textSecondary" textAlign="center" style={styles.reason}>
        {t('could-not-score-food-screen.reason')}
      </DSText>
      <DSButton
        variant="quaternary"
        size="l"
        text={t('could-not-score-food-screen.more-info')}
        onPress={() => openUrlInAppBrowser(ExternalUrls.AddingFoods)}
      />
    </DSScreen>
  );
}

const CandidateLoader = () => (
  <View style={styles.candidate}>
    <View style={styles.picture}>
      <DSRectLoader />
    </View>
    <View style={styles.line}>
      <DSRectLoader />
    </View>
    <View style={styles.line}>
      <DSRectLoader />
    </View>
  </View>
);

type CandidateProps = NonNullable<ReturnType<typeof useGetFoodCandidateQuery>['data']>;

function Candidate({ photo_front_of_pack: photo, actioned_at, name }: CandidateProps) {
  const candidateDate = formatDay(actioned_at);
  return (
    <FadeIn style={styles.candidate}>
      <DSImage
        source={photo ? { uri: photo } : aFewStepsImage}
        resizeMode={photo ? 'cover' : 'contain'}
        style={styles.picture}
      />
      {candidateDate ? (
        <DSText typography="p3Regular" textAlign="center">
          {t('could-not-score-food-screen.item-added', { candidateDate })}
        </DSText>
      ) : null}
      <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
        {name
          ? t('could-not-score-food-screen.could-score', { candidateName: name })
          : t('could-not-score-food-screen.could-score-fallback')}
      </DSText>
    </FadeIn>
  );
}

function formatDay(date: DateValue): string | undefined {
  if (!date) return undefined;
  try {
    return format(newDateWithArgs(date), 'do MMMM, yyyy', { locale: enUS });
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({
  candidate: { gap: DSGrid[12], marginVertical: DSGrid[24] },
  close: { alignItems: 'flex-end' },
  line: { height: 20 },
  picture: {
    borderRadius: DSBorderRadius[16],
    height: 250,
    marginBottom: DSGrid[12],
    overflow: 'hidden',
    width: '100%',
  },
  reason: { marginBottom: DSGrid[16] },
});
