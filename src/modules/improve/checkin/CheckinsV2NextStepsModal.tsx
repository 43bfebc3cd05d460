import nextSteps from 'assets/images/improve/checkins/next-steps-modal.png';
import { DSButton, DSGrid, DSImage, DSRow, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

interface Props {
  isModalOpen: boolean;
  handleCloseModal: () => void;
  handleOnPressSeeItNow: () => void;
  handleOnPressGotIt: () => void;
}

/** Tells members where to find the planner, if they decline to plan after their first check-in. */
export const CheckinsV2NextStepsModal = ({
  isModalOpen,
  handleCloseModal,
  handleOnPressSeeItNow,
  handleOnPressGotIt,
}: Props) => (
  <BottomModal isOpen={isModalOpen} setIsOpen={handleCloseModal}>
    <View style={styles.content}>
      <DSImage source={nextSteps} resizeMode="contain" style={styles.picture} />
      <DSTextBlock
        size="L"
        isCentered
        title={t('improve.checkin-flow.next-steps.modal.title')}
        body={t('improve.checkin-flow.next-steps.modal.body')}
      />
      <DSRow style={styles.buttons}>
        <View style={styles.button}>
          <DSButton
            variant="tertiary"
            size="xl"
            text={t('improve.checkin-flow.next-steps.modal.cta-1')}
            onPress={handleOnPressSeeItNow}
          />
        </View>
        <View style={styles.button}>
          <DSButton
            variant="primary"
            size="xl"
            text={t('improve.checkin-flow.next-steps.modal.cta-2')}
            onPress={handleOnPressGotIt}
          />
        </View>
      </DSRow>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: DSGrid[24], paddingVertical: DSGrid[16] },
  picture: { height: 240, width: '100%' },
  buttons: { gap: DSGrid[8] },
  button: { flex: 1 },
});
