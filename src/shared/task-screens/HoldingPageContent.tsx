import { DSGrid, DSLinkButton, DSRoundButton, DSScreenColumn, DSStoryInformationPage } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/shared';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  /** Opens the instructions as they look once the task is done. */
  onReviewInstructions?: () => void;
  storyInformationPageProps?: ComponentProps<typeof DSStoryInformationPage>;
  children?: ReactNode;
}

/** Shown before the instructions of a task that is already done, or whose day hasn't come. */
export function HoldingPageContent({ onReviewInstructions, storyInformationPageProps, children }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.head, { paddingTop: top + DSGrid[16] }]}>
        {onReviewInstructions ? (
          <DSLinkButton
            size="m"
            shouldFitContainer={false}
            text={t('holding-page-content.review-instructions')}
            onPress={onReviewInstructions}
          />
        ) : (
          <View />
        )}
        <DSRoundButton
          variant="quinary"
          size="m"
          iconName="CloseSmall"
          accessibilityLabel={t('toast.close')}
          onPress={navigation.goBack}
        />
      </View>
      <View style={styles.body}>
        {storyInformationPageProps ? <DSStoryInformationPage {...storyInformationPageProps} /> : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { ...DSScreenColumn, flex: 1 },
  head: {
    ...DSScreenColumn,
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[24],
  },
  page: { flex: 1 },
});
