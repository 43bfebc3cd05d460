import { DSButton, DSImage, DSScreen, DSTextBlock, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { programImages } from '../program-images';

/** Shown instead of a reflection that the member has already completed. */
export function ProgramReflectionCompletedScreen() {
  const { goBack } = useAppNavigation();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="grey" back={goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('programs.reflection.completed.button-text')}
          onPress={goBack}
        />
      }
    >
      <DSTextBlock
        size="XL"
        title={t('programs.reflection.completed.title')}
        body={t('programs.reflection.completed.body')}
      />
      <View style={styles.middle}>
        <DSImage source={programImages.reflectCompleted} resizeMode="contain" style={styles.picture} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  picture: { height: 232, width: '100%' },
});
