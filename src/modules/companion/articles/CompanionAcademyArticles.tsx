import { DSCardItem } from 'design-system';
import { View } from 'react-native';

import { companionListItemDimensions } from '~/shared/companion/layout';
import { useGetCompanionPayload } from '~/shared/companion/tab-data';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';

interface Article {
  id: string;
  title: string;
  imageUrl?: string;
  articleUrl: string;
  tags?: string[];
}

/** Something to read. */
export function CompanionAcademyArticles() {
  const navigation = useAppNavigation();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const articles = useGetCompanionPayload<{ articles: Article[] }>('ACADEMY_ARTICLES')?.articles ?? [];
  const railTitle = t('companion.academy-articles.title');
  return (
    <CompanionRail
      title={railTitle}
      data={articles}
      renderContent={({ id, title, imageUrl, articleUrl, tags = [] }, contentIndex) => (
        <View style={{ width: companionListItemDimensions.width }}>
          <DSCardItem
            size="large"
            title={title}
            subtitle={tags.join(' · ')}
            imageUrl={imageUrl}
            imagePlaceholderIconName="LunchCentre"
            onPress={() => {
              handleCompanionComponentContentTapped({ contentId: id, contentIndex, contentTitle: title });
              navigation.navigate('AcademyArticle', { url: articleUrl, topNavigationTitle: railTitle });
            }}
          />
        </View>
      )}
    />
  );
}
