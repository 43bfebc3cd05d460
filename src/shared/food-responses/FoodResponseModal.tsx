import { DSGrid } from 'design-system';
import { FoodResponseTitleV2Map } from 'design-system/blocks/food-responses/response-maps';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { TabsHeader } from 'design-system/blocks/tabs/TabsHeader';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { FoodResponseType } from '~/domain/meal/food-responses';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { openUrlInAppBrowser, PushableBrowserOptions } from '~/shared/browser/open-url';
import { usePager } from '~/shared/lists/use-pager';
import { ExternalUrls } from '~/utils/external-urls';

import { useFoodResponseContext } from './food-response-context';
import { FoodResponseCardContent } from './FoodResponseCardContent';
import { FoodResponseCardDetails } from './FoodResponseCardDetails';
import { foodResponseTypes, responseOf } from './responses';

const tabTitles = foodResponseTypes.map((type) => FoodResponseTitleV2Map[type]);

const articles: Record<FoodResponseType, string> = {
  'blood-sugar': ExternalUrls.BloodSugarScoreInfo,
  'blood-fat': ExternalUrls.BloodFatScoreInfo,
  'gut-health': ExternalUrls.GutHealthScoreInfo,
};

/** A sheet with a page for each response. It opens on `selectedTab`. */
export function FoodResponseModal({ selectedTab }: { selectedTab: FoodResponseType }) {
  const { isShown, setShow } = useFoodResponseContext();
  return (
    <BottomModal isOpen={isShown} setIsOpen={setShow} isHeightExtended hasContentPadding={false} isScrollable>
      <FoodResponseModalContent selectedTab={selectedTab} />
    </BottomModal>
  );
}

function FoodResponseModalContent({ selectedTab }: { selectedTab: FoodResponseType }) {
  const { data, scoredItem, hasNoData, hasReceivedAllResults } = useFoodResponseContext();
  const pager = usePager(foodResponseTypes.indexOf(selectedTab));
  if (!data) return null;
  return (
    <View style={styles.fill}>
      <View style={styles.header}>
        <TabsHeader
          tabTitles={tabTitles}
          selectedIndex={pager.index}
          setSelectedIndex={pager.turnTo}
          renderTitle={(title, isActive) => {
            const type = foodResponseTypes[tabTitles.indexOf(title)] ?? selectedTab;
            const { rank, score } = responseOf(data, type) ?? {};
            return (
              <FoodResponseCardContent
                type={type}
                rank={rank}
                score={score}
                variant={isActive ? 'active' : 'inactive'}
                hasNoData={hasNoData || score === null}
              />
            );
          }}
        />
      </View>
      <ScrollView {...pager.props} ref={pager.scroller} style={styles.fill}>
        {foodResponseTypes.map((type, index) => {
          const response = responseOf(data, type);
          return (
            <StoryPageFrame key={type} isCurrent={index === pager.index} style={{ width: pager.width }}>
              <ScrollView contentContainerStyle={styles.page}>
                {response ? (
                  <FoodResponseCardDetails
                    type={type}
                    data={response}
                    macros={data.scored_nutrition ?? undefined}
                    scoredItem={scoredItem}
                    hasReceivedAllResults={hasReceivedAllResults}
                    onMoreInfoPress={() => void openUrlInAppBrowser(articles[type], PushableBrowserOptions)}
                  />
                ) : null}
              </ScrollView>
              <MoreBelow />
            </StoryPageFrame>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { marginHorizontal: DSGrid[16] },
  page: { paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[24], paddingTop: DSGrid[16] },
});
