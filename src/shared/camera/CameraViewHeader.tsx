import { DSGrid, DSRoundButton, DSRow, DSText } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { getDisabledStyles } from './disabled-styles';

interface Props {
  isDisabled: boolean;
  titleText: string;
}

export const CameraViewHeader = memo(function CameraViewHeader({ isDisabled, titleText }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <DSRow style={getDisabledStyles(isDisabled)}>
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowLeftSmallCentreAligned"
          accessibilityLabel={t('design-system.back-button.accessibility-label')}
          testID="CameraViewHeaderGoBackIcon"
          onPress={() => navigation.goBack()}
        />
      </DSRow>
      <DSText typography="p3Regular" color="textInverse" textAlign="center" accessibilityRole="header">
        {titleText}
      </DSText>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: DSGrid[16], marginBottom: DSGrid[24], marginHorizontal: DSGrid[24], paddingTop: DSGrid[16] },
});
