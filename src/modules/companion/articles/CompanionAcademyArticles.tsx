import { DSCardItem } from 'design-system';
import { memo } from 'react';
import { View } from 'react-native';

import type { CompanionArticle } from '~/services/companion-tab/payload';
import { companionListItemDimensions } from '~/shared/companion/layout';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent, useComponentPayload } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';

/** A rail of articles. */
export function CompanionAcademyArticles() {
  const articles = useComponentPayload()?.articles ?? [];
  return (
    <CompanionRail
      title={t('companion.academy-articles.title')}
      data={articles}
      renderContent={(article, index) => <ArticleCard article={article} index={index} />}
    />
  );
}

const ArticleCard = memo(function ArticleCard({
  article,
  index,
}: {
  article: CompanionArticle;
  index: number;
}) {
  const navigation = useAppNavigation();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const { id, title, imageUrl, articleUrl: url, tags = [] } = article;
  return (
    <View style={{ width: companionListItemDimensions.width }}>
      <DSCardItem
        size="large"
        title={title}
        subtitle={tags.join(' · ')}
        imageUrl={imageUrl}
        imagePlaceholderIconName="LunchCentre"
        onPress={() => {
          handleCompanionComponentContentTapped({ contentId: id, contentIndex: index, contentTitle: title });
          const topNavigationTitle = t('companion.academy-articles.title');
          navigation.navigate('AcademyArticle', { url, topNavigationTitle });
        }}
      />
    </View>
  );
});
