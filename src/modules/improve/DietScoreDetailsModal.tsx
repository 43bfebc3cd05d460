import dietScore from 'assets/images/improve/diet-score-details-modal.png';
import { DSButton, DSGrid, DSImage, DSLinkButton, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

interface Props {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

const ARTICLE = '1000024';

export const DietScoreDetailsModal = ({ isOpen, setIsOpen }: Props) => (
  <BottomModal isOpen={isOpen} setIsOpen={setIsOpen}>
    {({ closeModal }) => (
      <View style={styles.content}>
        <DSImage source={dietScore} style={styles.picture} />
        <DSTextBlock
          size="L"
          isCentered
          title={t('improve.diet-score-details-modal.title')}
          body={t('improve.diet-score-details-modal.body')}
        />
        <DSLinkButton
          size="m"
          text={t('improve.diet-score-details-modal.tell-me-more')}
          onPress={() => void openKivArticle(ARTICLE).catch(() => undefined)}
        />
        <DSButton
          variant="primary"
          size="xl"
          text={t('improve.diet-score-details-modal.cta')}
          onPress={closeModal}
        />
      </View>
    )}
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: DSGrid[16], paddingVertical: DSGrid[16] },
  picture: { aspectRatio: 1.5, width: '100%' },
});
