import { DSBorderRadius, DSColors, DSColumn, DSGrid, DSIcon, DSRow, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/community';
import { t } from '~/translations/i18n';

import { communityReactions, type ReactionKey } from './reactions';

const rows: ReactionKey[][] = [
  ['SUPPORT', 'CELEBRATE', 'LOVE'],
  ['HELPFUL', 'FUNNY', 'INSIGHTFUL'],
];

interface Props {
  userReactionSelected?: ReactionKey;
  onSelectReaction: (reaction: ReactionKey) => void;
}

export const CommunityReactionTiles = ({ userReactionSelected, onSelectReaction }: Props) => (
  <DSColumn style={styles.tiles}>
    {rows.map((row) => (
      <DSRow key={row[0]} style={styles.tiles}>
        {row.map((reaction) => (
          <Tile
            key={reaction}
            reaction={reaction}
            isSelected={reaction === userReactionSelected}
            onPress={() => onSelectReaction(reaction)}
          />
        ))}
      </DSRow>
    ))}
  </DSColumn>
);

/** Limits enlarged text, because three labels share the width of a small phone. */
const LARGEST_SCALE = 1.2;

interface TileProps {
  reaction: ReactionKey;
  isSelected: boolean;
  onPress: () => void;
}

function Tile({ reaction, isSelected, onPress }: TileProps) {
  const { icon, tileColour } = communityReactions[reaction];
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('community.reaction.accessibility-label', { reaction })}
      accessibilityHint={t('community.reaction.accessibility-hint', { reaction })}
      aria-selected={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { backgroundColor: tileColour },
        (pressed || isSelected) && styles.marked,
      ]}
    >
      <DSIcon name={icon} size="xxxl" strokeWidth={1.5} />
      <DSText
        typography="p2Regular"
        color="textSecondary"
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_SCALE}
      >
        {t(`community.reaction.options.${reaction}`)}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  marked: { borderColor: DSColors.borderTertiary },
  tile: {
    alignItems: 'center',
    borderColor: 'transparent',
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    flex: 1,
    gap: DSGrid[12],
    paddingHorizontal: DSGrid[4],
    paddingVertical: DSGrid[20],
  },
  tiles: { gap: DSGrid[12] },
});
