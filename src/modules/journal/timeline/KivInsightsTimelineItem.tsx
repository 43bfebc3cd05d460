import insightsPicture from 'assets/images/timeline/kiv-insights.png';
import { DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import type { InsightItem } from './build-timeline-items';
import { TimelineRow } from './TimelineRow';

export const KivInsightsTimelineItem = ({ title, body, cta, onPress }: InsightItem) => (
  <TimelineRow
    picture={<DSImage source={insightsPicture} resizeMode="cover" style={styles.picture} />}
    badge={onPress && 'opens'}
    title={title}
    isTopAligned
    onPress={onPress}
  >
    <DSText typography="p4Light">{body}</DSText>
    {cta ? (
      <DSText typography="p4Light" style={styles.cta}>
        {cta}
      </DSText>
    ) : null}
  </TimelineRow>
);

const styles = StyleSheet.create({
  picture: { height: '100%', width: '100%' },
  cta: { marginTop: DSGrid[4], textDecorationLine: 'underline' },
});
