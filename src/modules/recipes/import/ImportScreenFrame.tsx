import { DSColumn, DSGrid, DSImage, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import type { ReactNode } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props {
  illustration: ImageSourcePropType;
  title: string;
  body: string;
  /** The input field and its messages. */
  children: ReactNode;
  button: ReactNode;
}

/** The layout of the screens that import a recipe from a link or a text. */
export function ImportScreenFrame({ illustration, title, body, children, button }: Props) {
  const navigation = useAppNavigation();
  const height = useIsLowWindow() ? LOW_WINDOW_HEIGHT : HEIGHT;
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
/** Height of the illustration in a low window. It is smaller there, so that the input field stays visible. */
const LOW_WINDOW_HEIGHT = DSGrid[72];

const styles = StyleSheet.create({
  content: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  illustration: { alignSelf: 'center', width: '100%' },
});
