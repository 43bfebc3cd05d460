import { useIsFocused } from '@react-navigation/native';
import { DSButton, DSGrid, DSImage, DSText } from 'design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { modularResultsImages } from '~/shared/results/modular-results-images';
import {
  selectShouldShowModularResultsPlaybackModal,
  setShouldShowModularResultsPlaybackModal,
} from '~/store/slices/results-playback';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

const REST_MS = 1000;

/** Tells members where they can find their results from now on. */
export function ModularResultsPlaybackModal() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const isDue = useAppSelector(selectShouldShowModularResultsPlaybackModal);
  const isWaiting = useIsFocused() && isDue;

  const open = useEffectEvent(() => {
    setIsOpen(true);
    analyticsService.track({ type: 'modular_results_modal_opened' });
    dispatch(setShouldShowModularResultsPlaybackModal(false));
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => open(), REST_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const close = (source: 'cta' | 'close') => {
    setIsOpen(false);
    analyticsService.track({ type: 'modular_results_modal_closed', source });
  };
  return (
    <BottomModal isOpen={isOpen} setIsOpen={() => close('close')}>
      <View style={styles.content}>
        <DSImage
          source={{ uri: modularResultsImages.resultsInProfile }}
          resizeMode="contain"
          style={[styles.picture, { height: height / 3 }]}
        />
        <DSText typography="nantesH5Light" textAlign="center" accessibilityRole="header">
          {t('results-playback.modal.title')}
        </DSText>
        <DSText typography="p2Light" color="textSecondary" textAlign="center">
          {t('results-playback.modal.body')}
        </DSText>
        <View style={styles.button}>
          <DSButton
            variant="primary"
            size="xl"
            text={t('results-playback.modal.button')}
            onPress={() => close('cta')}
          />
        </View>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: DSGrid[12] },
  picture: { width: '100%' },
  button: { marginTop: DSGrid[12], width: '100%' },
});
