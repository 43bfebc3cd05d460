import { DSIcon, DSImage } from 'design-system';
import { StyleSheet } from 'react-native';

import type { DoneItem } from './build-timeline-items';
import { TimelineRow } from './TimelineRow';

export const CompletedTodoTimelineItem = ({ title, descriptors, image, onPress }: DoneItem) => (
  <TimelineRow
    picture={<DSImage source={image} resizeMode="cover" style={styles.picture} />}
    badge="done"
    title={title}
    descriptors={descriptors}
    right={<DSIcon name="NotificationTick" size="s" color="tealDecorative" />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ picture: { height: '100%', width: '100%' } });
