import { DSAnnouncement } from 'design-system';
import type { HorizontalAnnouncementProps } from 'design-system/blocks/announcements/HorizontalAnnouncement';
import { StyleSheet, View } from 'react-native';

import { COMPANION_HORIZONTAL_PADDING_TOKEN } from '~/shared/companion/layout';

import { useCompanionComponent } from '../list/component-context';

interface Props extends Omit<HorizontalAnnouncementProps, 'onPress'> {
  /** Called for a press on the banner or on its button. */
  onPress: () => void;
}

/** A banner over the whole width of the tab. */
export function CompanionAnnouncement({ content, onPress, ...props }: Props) {
  const { handleCompanionComponentTapped } = useCompanionComponent();
  const press = (location: string) => () => {
    handleCompanionComponentTapped(location);
    onPress();
  };
  return (
    <View testID="CompanionAnnouncement" style={styles.wide}>
      <DSAnnouncement
        {...props}
        orientation="horizontal"
        onPress={press('content')}
        content={
          content.variant === 'l'
            ? { ...content, button: { ...content.button, onPress: press('CTA') } }
            : content
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ wide: { margin: -COMPANION_HORIZONTAL_PADDING_TOKEN } });
