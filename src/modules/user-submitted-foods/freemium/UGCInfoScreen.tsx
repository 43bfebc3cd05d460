import ugcSubmit from 'assets/images/freemium-ugc/ugc-submit.png';
import { DSButton, DSColors, DSGrid, DSImage, DSRow, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '~/platform/dialogs';
import { CloseButton } from '~/shared/app-modal/CloseButton';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { getUserCountryLocale } from '~/translations/locale';
import { CoreLoopScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useSubmitFood } from '../use-submit-food';
import { indexOfStep, ugcSteps } from './ugc-steps';

/** Explains the next photo. After the last one, lets the member submit them all. */
export function UGCInfoScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const index = indexOfStep(useAppRoute<'UGCInfo'>().params?.imageType);
  const step = ugcSteps[index];
  useUnsavedWork(() => index !== 0);
  const submitFood = useSubmitFood(getUserCountryLocale());

  const returnToCapture = () => navigation.popTo(CoreLoopScreens.Capture);
  const askToDiscard = () =>
    showAlert({
      title: t('freemium-ugc.ugc-info-screen.leave-alert.title'),
      message: t('freemium-ugc.ugc-info-screen.leave-alert.message'),
      buttons: [
        {
          text: t('freemium-ugc.ugc-info-screen.leave-alert.discard'),
          onPress: returnToCapture,
          isDestructive: true,
        },
        { text: t('freemium-ugc.ugc-info-screen.leave-alert.cancel') },
      ],
    });
  const finish = async () => {
    if (await submitFood()) returnToCapture();
  };
  const texts = `freemium-ugc.ugc-info-screen.${step?.texts ?? 'submitted'}` as const;

  return (
    <DSScreen
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(`${texts}.footer-button-text`)}
          onPress={step ? () => navigation.push('UGCCamera', { imageType: step.imageType }) : finish}
        />
      }
    >
      <View style={[styles.head, { paddingTop: top + DSGrid[16] }]}>
        {step ? <PagerHeader index={index} /> : null}
        <View style={styles.close}>
          <CloseButton onPress={askToDiscard} />
        </View>
      </View>
      <DSImage source={step?.graphic ?? ugcSubmit} resizeMode="contain" style={styles.graphic} />
      <View style={styles.texts}>
        {step ? (
          <DSText typography="p3Light" color="textSecondary" textAlign="center">
            {t('freemium-ugc.ugc-info-screen.page-step', { step: index + 1 })}
          </DSText>
        ) : null}
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          {t(`${texts}.title`)}
        </DSText>
        <DSText typography="p3Light" textAlign="center">
          {t(`${texts}.body`)}
        </DSText>
      </View>
    </DSScreen>
  );
}

/** Shows a segment for each photo, and highlights the current one. */
const PagerHeader = ({ index }: { index: number }) => (
  <DSRow style={styles.pager} aria-hidden>
    {ugcSteps.map(({ imageType }, place) => (
      <View key={imageType} style={[styles.segment, place === index && styles.current]} />
    ))}
  </DSRow>
);

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end' },
  current: { backgroundColor: DSColors.secondaryBrandDefault },
  graphic: { alignSelf: 'center', height: 194, marginVertical: DSGrid[40], width: 251 },
  head: { gap: DSGrid[16] },
  pager: { gap: DSGrid[4] },
  segment: { backgroundColor: DSColors.surfaceQuaternary, flex: 1, height: 2 },
  texts: { gap: DSGrid[8], paddingHorizontal: DSGrid[16] },
});
