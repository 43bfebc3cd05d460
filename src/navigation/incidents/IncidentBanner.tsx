import { formatDistanceToNow, isValid, parseISO } from 'date-fns';
import {
  DSColorPalette,
  DSGrid,
  DSRoundButton,
  DSScreenColumn,
  DSText,
  Moving,
  Touchable,
} from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { AnimationDurationOnMount } from 'design-system/motion/timings';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { OngoingIncident } from '~/services/status-page/endpoints';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import type { AppIncidentBannerProps } from './AppIncidentBanner';

const entrance: Motion = {
  opacity: [0, { to: 1, lasts: AnimationDurationOnMount }],
  translateY: [-80, { to: 0, lasts: AnimationDurationOnMount }],
};

function IncidentUpdate({ last_update_at, last_update_message }: OngoingIncident) {
  const updatedAt = parseISO(last_update_at);
  if (!isValid(updatedAt)) return last_update_message;
  const formattedDate = formatDistanceToNow(updatedAt, { addSuffix: true });
  return (
    <TaggedText
      text="ongoing-incident.banner-update"
      values={{ formattedDate, body: last_update_message }}
      elements={{}}
    />
  );
}

interface Props extends AppIncidentBannerProps {
  incident: OngoingIncident;
  onDismiss: () => void;
}

export function IncidentBanner({ incident, onDismiss, onHeight }: Props) {
  const { name, url } = incident;
  const { top } = useSafeAreaInsets();
  useEffect(() => () => onHeight(0), [onHeight]);

  return (
    <Moving
      motion={entrance}
      style={styles.banner}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Touchable
        testID="ongoing-incident-banner"
        accessibilityRole="link"
        disabled={!url}
        onPress={() => url && openUrlInAppBrowser(url)}
        style={[styles.text, { paddingTop: top + DSGrid[8] }]}
      >
        <DSText typography="p1Regular" textAlign="center" style={styles.name} accessibilityRole="header">
          {name}
        </DSText>
        <DSText typography="p3Regular" textAlign="center">
          <IncidentUpdate {...incident} />
        </DSText>
      </Touchable>
      <View style={[styles.close, { top: top + DSGrid[8] }]}>
        <DSRoundButton
          testID="close-button"
          variant="quaternary"
          size="m"
          iconName="CloseSmall"
          accessibilityLabel={t('toast.dismiss')}
          onPress={onDismiss}
        />
      </View>
    </Moving>
  );
}

const styles = StyleSheet.create({
  banner: {
    backgroundColor: DSColorPalette.decorative.purple[500],
    elevation: 5,
    left: 0,
    paddingBottom: DSGrid[8],
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 1,
  },
  text: { ...DSScreenColumn, paddingBottom: DSGrid[4], paddingHorizontal: DSGrid[16] },
  name: { paddingBottom: DSGrid[4], paddingHorizontal: DSGrid[24] },
  close: { position: 'absolute', right: DSGrid[8] },
});
