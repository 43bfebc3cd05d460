import { DSGrid, DSRoundButton, DSText, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useCompanionComponent } from '../list/component-context';

interface Props {
  title: string;
  subtitle?: string;
  onPress?: () => void;
}

/** The heading of a component. With `onPress`, it has an arrow button. */
export function CompanionListItemHeader({ title, subtitle, onPress }: Props) {
  const { handleCompanionComponentTapped } = useCompanionComponent();
  const press = (location: string) => () => {
    handleCompanionComponentTapped(location);
    onPress?.();
  };
  return (
    <Touchable accessible={false} accessibilityRole="header" onPress={press('header')} style={styles.header}>
      <View style={styles.texts}>
        <DSText typography="p1Regular" isMarkdownEnabled numberOfLines={3} accessibilityRole="header">
          {title}
        </DSText>
        {subtitle ? (
          <DSText typography="p2Light" color="textSecondary" isMarkdownEnabled numberOfLines={3}>
            {subtitle}
          </DSText>
        ) : null}
      </View>
      {onPress ? (
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowRightSmallCentreAligned"
          accessibilityLabel={title}
          testID="CompanionSinglePost_header_icon"
          onPress={press('header_icon')}
        />
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8], marginBottom: DSGrid[16] },
  texts: { flex: 1, gap: DSGrid[4] },
});
