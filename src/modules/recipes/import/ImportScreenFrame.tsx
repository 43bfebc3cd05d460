import { DSColumn, DSGrid, DSImage, DSScreen, DSText, DSTopNavigation } from 'design-system';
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
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={() => navigation.goBack()} />}
      stickyFooter={button}
    >
      <DSColumn style={styles.content}>
        <DSImage source={illustration} resizeMode="contain" style={styles.illustration} />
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

const styles = StyleSheet.create({
  content: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  illustration: { alignSelf: 'center', height: 134, width: '100%' },
});
