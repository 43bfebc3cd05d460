import { DSScreenColumn } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CharacterOnHill } from './CharacterOnHill';
import { PageFooter } from './PageFooter';

interface Props {
  source: ImageSourcePropType;
  paddingTop?: number;
  /** Stands above the character. */
  children: ReactNode;
  /** Lies on the grass. */
  footer?: ReactNode;
}

/** The character at the foot of the page, and what it says above it. */
export function CharacterScene({ source, paddingTop = 0, children, footer }: Props) {
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={[DSScreenColumn, { paddingTop }]}>{children}</View>
        <CharacterOnHill source={source} />
      </ScrollView>
      {footer ? (
        <View style={styles.footer}>
          <PageFooter>{footer}</PageFooter>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  footer: { ...DSScreenColumn, bottom: 0, position: 'absolute' },
  page: { flex: 1 },
});
