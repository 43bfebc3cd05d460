import { DSScreenColumn } from 'design-system';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CharacterOnHill } from './CharacterOnHill';
import { PageFooter } from './PageFooter';

interface Props {
  source: ImageSourcePropType;
  paddingTop?: number;
  /** Shown above the character. */
  children: ReactNode;
  /** Buttons that lie over the grass. */
  footer?: ReactNode;
}

/** Shows the character at the bottom of the page, and the content above it. */
export function CharacterScene({ source, paddingTop = 0, children, footer }: Props) {
  const [footHeight, setFootHeight] = useState(0);
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={[DSScreenColumn, { paddingTop }]}>{children}</View>
        <CharacterOnHill source={source} buttonsHeight={footHeight} />
      </ScrollView>
      {footer ? (
        <View onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)} style={styles.footer}>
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
