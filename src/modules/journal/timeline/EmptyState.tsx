import { DSColumn, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  /** A picture or an icon. */
  view: ReactNode;
  title?: string;
  description: string;
}

/** Shown in place of an empty list. */
export const EmptyState = ({ view, title, description }: Props) => (
  <DSColumn style={styles.column}>
    {view}
    <DSColumn style={styles.texts}>
      {title ? (
        <DSText typography="p2Regular" textAlign="center">
          {title}
        </DSText>
      ) : null}
      <DSText typography="p3Light" color="textTertiary" textAlign="center">
        {description}
      </DSText>
    </DSColumn>
  </DSColumn>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DSGrid[16] },
  texts: { gap: DSGrid[8] },
});
