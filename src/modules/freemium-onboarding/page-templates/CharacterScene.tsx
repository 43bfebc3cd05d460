import { DSImage } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pageColumn } from '~/shared/onboarding-pages/page-column';

import { PageFooter } from './PageFooter';

interface Props {
  source: ImageSourcePropType;
  paddingTop?: number;
  /** Stands above the character. */
  children: ReactNode;
  /** Lies on the grass. */
  footer?: ReactNode;
}

/** The character on its hill at the foot of the page. A long text pushes it down rather than covering it. */
export function CharacterScene({ source, paddingTop = 0, children, footer }: Props) {
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop }]}
      >
        {children}
        <DSImage source={source} resizeMode="contain" style={styles.picture} />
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
  content: { flexGrow: 1, justifyContent: 'space-between' },
  footer: { bottom: 0, left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
  page: { ...pageColumn, flex: 1 },
  // What stands above it may reach into its sky.
  picture: { aspectRatio: 5 / 6, marginTop: '-19%', pointerEvents: 'none', width: '100%' },
});
