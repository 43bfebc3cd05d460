import { DSBorderRadius, DSCard, DSColors, DSGrid, DSHeader } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

interface Props {
  image: ImageSourcePropType;
  title: string;
  body: ReactNode;
  feedbackTips: readonly { title: string; iconName: ComponentProps<typeof DSHeader>['iconName'] }[];
}

/** A card with tips for one phase of the test. Shown below the calendar in which the member chooses a day. */
export function TipsFeedbackCard({ image, title, body, feedbackTips }: Props) {
  return (
    <View style={styles.ground}>
      <DSCard imageSource={image} title={title} body={body} collapsible isOpened>
        <View style={styles.tips}>
          {feedbackTips.map((tip) => (
            <DSHeader key={tip.title} header={tip.title} iconName={tip.iconName} />
          ))}
        </View>
      </DSCard>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[8] },
  tips: { gap: DSGrid[12], paddingBottom: DSGrid[16], paddingHorizontal: DSGrid[16], paddingTop: DSGrid[8] },
});
