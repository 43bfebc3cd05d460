import { DSGrid, DSIcon, DSRoundButton, DSText } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

export function ProgramChallengeOptions({ onClose }: AppModalContentProps<'PROGRAM_CHALLENGE_OPTIONS'>) {
  const navigation = useAppNavigation();
  return (
    <View>
      <View style={styles.head}>
        <DSText typography="p2Regular" accessibilityRole="header">
          {t('programs.challenge.options-modal.title')}
        </DSText>
        <DSRoundButton
          iconName="CloseSmall"
          size="m"
          variant="quaternary"
          accessibilityLabel={t('programs.challenge.options-modal.close-label')}
          onPress={onClose}
        />
      </View>
      <Touchable
        accessibilityRole="button"
        style={styles.option}
        onPress={() => {
          navigation.navigate('ProgramChallengeCantDo');
          onClose();
        }}
      >
        <DSIcon name="ThumbsDown" size="l" color="textPrimary" />
        <DSText typography="p2Light" style={styles.text}>
          {t('programs.challenge.options-modal.skip-button')}
        </DSText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  option: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[16],
    minHeight: DSGrid[56],
    paddingVertical: DSGrid[8],
  },
  text: { flexShrink: 1 },
});
