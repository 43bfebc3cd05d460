import { DSBorderRadius, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useFetchSubtitlesQuery } from '~/services/cms-assets/endpoints';

interface Props {
  url: string;
  /** In seconds from the start of the film. */
  position: number;
}

/** Shows the subtitle for this position in the film. */
export function Subtitles({ url, position }: Props) {
  const { data: cues } = useFetchSubtitlesQuery(url);
  const cue = cues?.find(
    ({ startSeconds, endSeconds }) => startSeconds <= position && position <= endSeconds,
  );
  if (!cue) return null;
  return (
    <View style={styles.box}>
      <DSText typography="p1Regular" color="textInverse" textAlign="center" maxFontSizeMultiplier={1.5}>
        {cue.text}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
    borderRadius: DSBorderRadius[4],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[4],
  },
});
