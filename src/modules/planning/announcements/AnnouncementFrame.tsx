import { DSButton, DSColumn, DSGrid, ScreenFoot } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '~/shared/app-modal/CloseButton';

interface Props {
  buttonText: string;
  onClose: () => void;
  children: ReactNode;
}

/** The layout of an announcement about planning. It has two buttons that close it. */
export const AnnouncementFrame = ({ buttonText, onClose, children }: Props) => (
  <View>
    <View style={styles.top}>
      <CloseButton onPress={onClose} />
    </View>
    <DSColumn style={styles.column}>
      {children}
      <ScreenFoot style={styles.foot}>
        <DSButton variant="primary" size="xl" text={buttonText} onPress={onClose} />
      </ScreenFoot>
    </DSColumn>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: DSGrid[24], marginHorizontal: DSGrid[8], marginTop: DSGrid[16] },
  foot: { paddingBottom: DSGrid[16] },
  top: { alignItems: 'flex-end' },
});
