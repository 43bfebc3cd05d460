import {
  DSButton,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSTextInput,
  DSTopNavigation,
} from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { LONGEST_NAME } from '~/domain/texts/longest-texts';
import { afterInteractions } from '~/platform/deferred-work';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import { PageScreen } from '~/shared/onboarding/PageScreen';
import { sendSurely } from '~/shared/outbox/outbox';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { createOnboardingScreenTappedEvent } from '../onboarding-events';
import { CharacterScene } from '../page-templates/CharacterScene';
import { PageTitle } from '../page-templates/PageTitle';
import { useTrackPageView } from '../use-track-page-view';

const pageName = 'first_name';

const trackTap = (tapLocation: 'primary_cta' | 'back_button') => {
  const ctaTitle = t('your-name.continue-cta');
  freemiumAnalyticsService.track(createOnboardingScreenTappedEvent({ pageName, tapLocation, ctaTitle }));
};

export function YourNameScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { username = '' } = useFirebaseAuthContext();
  const { params } = useAppRoute<'YourName'>();
  const [firstName, setFirstName] = useState(params?.firstName ?? '');
  const input = useRef<TextInput>(null);
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.YourName);
  useTrackPageView(pageName, 'create_account');
  useEffect(() => afterInteractions(() => input.current?.focus()), []);

  const goBack = () => {
    trackTap('back_button');
    navigation.goBack();
  };
  const saveName = () => {
    trackTap('primary_cta');
    const update = { first_name: firstName, updated_by: 'freemium-onboarding' };
    void dispatch(sendSurely('firstName', username, update));
    navigation.navigate(FreemiumOnboardingScreens.AccountCreated);
  };

  return (
    <PageScreen
      keyboardAvoidingBehavior="height"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
    >
      <CharacterScene
        source={onboardingImages.jivStandard}
        footer={
          <DSButton
            variant="secondary"
            size="xl"
            text={t('your-name.continue-cta')}
            isDisabled={firstName === ''}
            onPress={saveName}
          />
        }
      >
        <View style={styles.form}>
          <PageTitle typography="nantesH4Light">{t('your-name.title')}</PageTitle>
          <DSTextInput
            ref={input}
            value={firstName}
            onChangeText={setFirstName}
            placeholder={t('your-name.name-placeholder')}
            placeholderBackgroundColor="surfaceSecondary"
            accessibilityLabel={t('your-name.name-accessibility-label')}
            maxLength={LONGEST_NAME}
            rightButtonType="clear"
            autoCapitalize="sentences"
            autoComplete="name"
            autoCorrect={false}
            returnKeyType="go"
            onSubmitEditing={() => firstName !== '' && saveName()}
          />
        </View>
      </CharacterScene>
    </PageScreen>
  );
}

const styles = StyleSheet.create({
  form: { gap: DSGrid[16], paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
