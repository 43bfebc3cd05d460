import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DSButton, type DSButtonProps } from '../buttons/DSButton';
import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../layout/DSRow';
import { DSFoodScore } from '../scores/DSFoodScore';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';

export type HeaderRightItemProps =
  | { type: 'component'; renderComponent: () => ReactNode }
  | {
      type: 'roundButton';
      iconName: IconName;
      text?: string;
      buttonVariant?: DSRoundButtonProps['variant'];
    }
  | { type: 'icon'; iconName: IconName }
  | { type: 'text'; text: string }
  | { type: 'textAndIcon'; text: string; iconName: IconName }
  | { type: 'score'; score?: number }
  | { type: 'button'; text: string; iconName?: IconName; buttonVariant?: DSButtonProps['variant'] };

/** Its buttons are part of the row's own control: a screen reader finds one, not two. */
export function HeaderRightItem({ onPress, ...item }: HeaderRightItemProps & { onPress?: () => void }) {
  switch (item.type) {
    case 'component':
      return item.renderComponent();
    case 'roundButton':
      return onPress ? (
        <DSRow style={styles.row}>
          {item.text ? <RightText text={item.text} /> : null}
          <DSRoundButton
            variant={item.buttonVariant ?? 'primary'}
            size="m"
            iconName={item.iconName}
            accessible={false}
            onPress={onPress}
          />
        </DSRow>
      ) : null;
    case 'icon':
      return <DSIcon name={item.iconName} size="s" />;
    case 'text':
      return <RightText text={item.text} />;
    case 'textAndIcon':
      return (
        <DSRow style={styles.row}>
          <RightText text={item.text} />
          <DSIcon name={item.iconName} size="s" />
        </DSRow>
      );
    case 'score':
      return <DSFoodScore score={item.score} />;
    case 'button':
      return onPress ? (
        <DSButton
          variant={item.buttonVariant ?? 'primary'}
          size="s"
          text={item.text}
          iconName={item.iconName}
          iconPosition="right"
          shouldFitContainer={false}
          accessible={false}
        />
      ) : null;
  }
}

function RightText({ text }: { text: string }) {
  return (
    <DSText typography="p2Light" shouldVerticalAlignCenter style={styles.text}>
      {text}
    </DSText>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexShrink: 1, gap: DSGrid[8] },
  text: { flexShrink: 1 },
});
