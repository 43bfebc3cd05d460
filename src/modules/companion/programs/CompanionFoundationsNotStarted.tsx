import splashLogo from 'assets/images/splash/splash-logo.png';
import { DSButton, DSColors, DSGrid, DSImage, DSRectLoader, DSText, Touchable } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { showAlert } from '~/platform/dialogs';
import {
  useEnrollUserToSpecificProgramVersionMutation,
  useGetProgramOverviewQuery,
} from '~/services/programs/endpoints';
import { mapProgram, mapProgress } from '~/services/programs/mappers';
import { COMPANION_HORIZONTAL_PADDING_TOKEN } from '~/shared/companion/layout';
import { FABMarginBottom, FABSize } from '~/shared/diary/FAB';
import { ProgramState } from '~/shared/programs/program-types';
import { openProgram, selectProgramBaseAnalyticsData } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent, useComponentPayload } from '../list/component-context';
import { useLeaveListWhen } from '../list/display-context';

/** Invites the member to the foundations programme. A press enrols them. */
export function CompanionFoundationsNotStarted() {
  const navigation = useAppNavigation();
  const { isFullScreenComponent, handleCompanionComponentTapped } = useCompanionComponent();
  const payload = useComponentPayload();
  const { programId = '', programInternalId: internalId = '', programVersion: version = '' } = payload ?? {};
  const locale = getSupportedLocaleStringFromCurrentLanguage();
  const { data, isLoading } = useGetProgramOverviewQuery({ id: programId, locale }, { skip: !programId });
  useLeaveListWhen(!data && !isLoading);
  const [enrol, { isLoading: isAtWork }] = useEnrollUserToSpecificProgramVersionMutation();
  const isEnrolling = useRef(false);

  const dispatch = useAppDispatch();
  const program = useMemo(() => data && mapProgram(data), [data]);
  const base = program && selectProgramBaseAnalyticsData({ program });
  useEffect(
    () =>
      analyticsService.track({
        type: 'program_homepage_card_viewed',
        program_state: ProgramState.NotStarted,
        ...base,
      }),
    [base],
  );

  const start = async (tap_location: 'content' | 'cta') => {
    if (isEnrolling.current || !program) return;
    isEnrolling.current = true;
    handleCompanionComponentTapped(tap_location);
    analyticsService.track({
      type: 'program_homepage_card_tapped',
      program_state: ProgramState.NotStarted,
      tap_location,
      ...base,
    });
    analyticsService.track({
      type: 'program_level_started',
      program_level: 1,
      program_level_name: '',
      total_program_levels: program.programNumberOfLevels || 1,
      user_program_completion: 0,
      ...base,
    });
    try {
      const started = await enrol({ internalId, version, locale }).unwrap();
      dispatch(openProgram({ ...program, ...mapProgress(started) }));
      navigation.navigate('ProgramIntroVideo');
    } catch {
      showAlert({
        title: t('programs.program-cards.foundations-not-started.error-title'),
        message: t('programs.program-cards.foundations-not-started.error-message'),
      });
    } finally {
      isEnrolling.current = false;
    }
  };

  if (!data) {
    return (
      <View style={styles.loading}>
        <DSRectLoader />
      </View>
    );
  }
  const image = data.datocms_schema?.header_thumbnail;
  return (
    <Touchable
      accessible={false}
      onPress={() => void start('content')}
      style={[styles.card, isFullScreenComponent && styles.fullScreen]}
    >
      <DSImage
        source={image?.src ? { uri: image.src } : undefined}
        accessibilityLabel={image?.alt ?? ''}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.texts, isFullScreenComponent && styles.aboveFAB]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7) 40%', 'rgba(0, 0, 0, 1)']}
          style={StyleSheet.absoluteFill}
        />
        <DSImage
          source={splashLogo}
          tintColor={DSColors.textInverse}
          resizeMode="contain"
          style={styles.logo}
        />
        <DSText
          typography="nantesH2Light"
          isItalic
          color="textInverse"
          textAlign="center"
          accessibilityRole="header"
        >
          {t('programs.program-cards.foundations-not-started.title')}
        </DSText>
        <DSText typography="p1Regular" color="textInverse" textAlign="center">
          {t('programs.program-cards.foundations-not-started.subtitle')}
        </DSText>
        <View style={styles.button}>
          <DSButton
            variant="primary"
            size="xl"
            text={t('programs.program-cards.foundations-not-started.cta')}
            isAtWork={isAtWork}
            onPress={() => start('cta')}
          />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  loading: { height: 592 },
  card: {
    backgroundColor: '#000',
    justifyContent: 'flex-end',
    margin: -COMPANION_HORIZONTAL_PADDING_TOKEN,
    minHeight: 592,
  },
  fullScreen: { flexGrow: 1 },
  // The gradient fills this box, so it grows with enlarged text.
  texts: { gap: DSGrid[16], justifyContent: 'flex-end', minHeight: '50%', padding: DSGrid[32] },
  aboveFAB: { paddingBottom: FABSize + 2 * FABMarginBottom },
  logo: { alignSelf: 'center', height: 56, width: 80 },
  button: { marginTop: DSGrid[16] },
});
