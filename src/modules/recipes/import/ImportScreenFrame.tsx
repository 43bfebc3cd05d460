import { DSColumn, DSGrid, DSImage, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import type { ReactNode } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props {
  illustration: ImageSourcePropType;
  title: string;
  body: string;
  /** What the member gives. */
  children: ReactNode;
  button: ReactNode;
}

/** A screen that asks for one thing to make a recipe of. */
export function ImportScreenFrame({ illustration, title, body, children, button }: Props) {
  const navigation = useAppNavigation();
  const height = useIsLowWindow() ? LEAST_HEIGHT : HEIGHT;
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={() => navigation.goBack()} />}
      stickyFooter={button}
    >
      <DSColumn style={styles.content}>
        <DSImage source={illustration} resizeMode="contain" style={[styles.illustration, { height }]} />
        <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
          {title}
        </DSText>
        <DSText typography="p2Light" textAlign="center">
          {body}
        </DSText>
        {children}
      </DSColumn>
    </DSScreen>
  );
}

const HEIGHT = 134;
/** What the member gives is to be in view, too. */
const LEAST_HEIGHT = DSGrid[72];

const styles = StyleSheet.create({
  content: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  illustration: { alignSelf: 'center', width: '100%' },
});
