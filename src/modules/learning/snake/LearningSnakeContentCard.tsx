import cardComplete from 'assets/images/learning/card-complete.png';
import cardUndiscovered from 'assets/images/learning/card-undiscovered.png';
import cardUnlocked from 'assets/images/learning/card-unlocked.png';
import { DSButton, DSGrid, DSIcon, DSImage, DSRenderHtml, DSRow, DSText, hexToRGBA } from 'design-system';
import { OptionalTouchable } from 'design-system/blocks/utils/OptionalTouchable';
import { StyleSheet, View } from 'react-native';

import type { UserContent } from '~/services/learning-journey/types';
import '~/translations/en/learning';
import { t } from '~/translations/i18n';

import { getContentAccessState } from '../access-state';
import { currencyIconMap } from '../currency-icons';

interface Props {
  alignment: 'left' | 'right';
  content: UserContent;
  selectContent: () => void;
}

/** A lesson on the path. While it is locked, only the button that unlocks it can be pressed. */
export function LearningSnakeContentCard({ alignment, content, selectContent }: Props) {
  const isLocked = getContentAccessState(content)?.isLocked ?? true;
  const isCompleted = content.progress.status === 'COMPLETED';
  const picture = isLocked ? cardUndiscovered : isCompleted ? cardComplete : cardUnlocked;
  return (
    <OptionalTouchable
      onPress={isLocked ? undefined : selectContent}
      style={[styles.card, styles[alignment]]}
      pressedStyle={styles.pressed}
    >
      <DSImage source={picture} resizeMode="contain" style={[styles.picture, tilt[alignment]]} />
      <View style={styles.texts}>
        <DSRenderHtml typography="p1Regular">{content.schema?.title ?? ''}</DSRenderHtml>
        <LearningContentAccessIndicator content={content} selectContent={selectContent} />
      </View>
    </OptionalTouchable>
  );
}

function LearningContentAccessIndicator({ content, selectContent }: Omit<Props, 'alignment'>) {
  const access = getContentAccessState(content);
  if (!access) return null;
  if (access.canUnlock) {
    return (
      <DSButton
        variant="quaternary"
        size="xs"
        text={`${t('learning.tasks.status.unlock-now')} • ${access.price}`}
        iconName={currencyIconMap[access.currency]}
        iconPosition="right"
        shouldFitContainer={false}
        onPress={selectContent}
      />
    );
  }
  const isCompleted = content.progress.status === 'COMPLETED';
  const status = access.isLocked ? 'locked' : isCompleted ? 'completed' : 'unlocked';
  return (
    <DSRow style={styles.status}>
      {status === 'completed' ? <DSIcon name="Tick" size="s" color="textSecondary" /> : null}
      <DSText typography="p3Light" color="textSecondary">
        {t(`learning.tasks.status.${status}`)}
      </DSText>
    </DSRow>
  );
}

const tilt = {
  left: { transform: [{ rotate: '-6deg' }] },
  right: { transform: [{ rotate: '6deg' }] },
} as const;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: DSGrid[16],
    flexDirection: 'row',
    gap: DSGrid[16],
    padding: DSGrid[8],
  },
  left: { marginRight: DSGrid[16] },
  right: { marginLeft: DSGrid[16] },
  picture: { height: 105, width: 90 },
  pressed: { backgroundColor: hexToRGBA('#000000', 0.04) },
  status: { alignItems: 'center', gap: DSGrid[4] },
  texts: { alignItems: 'flex-start', flex: 1, gap: DSGrid[4] },
});
