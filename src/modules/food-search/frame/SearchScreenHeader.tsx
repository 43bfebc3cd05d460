import { DSGrid, DSSpacer, DSText, DSTopNavigation, Touchable } from 'design-system';
import { memo, use, type ComponentProps, type ReactNode } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { hideKeyboard } from '~/platform/keyboard/hide-keyboard';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { setSearchId } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';

import { SearchScreenSearchBar } from './SearchScreenSearchBar';

interface Props {
  rightItem?: ReactNode;
  colorVariant?: ComponentProps<typeof DSTopNavigation>['colorVariant'];
  shouldHideSearchBar?: boolean;
  titleColor?: ComponentProps<typeof DSText>['color'];
}

export const SearchScreenHeader = memo(function SearchScreenHeader({
  rightItem,
  colorVariant = 'white',
  shouldHideSearchBar = false,
  titleColor,
}: Props) {
  const dispatch = useAppDispatch();
  const { searchScreenVariant, getHeaderTitle, onSearchClose } = use(SearchScreenContext);

  const goBack = () => {
    analyticsService.track({ type: 'search_screen_closed', search_screen_variant: searchScreenVariant });
    dispatch(setSearchId(undefined));
    onSearchClose();
  };

  return (
    <>
      {/* Closes the keyboard if the member presses the header beside its buttons. */}
      <Touchable accessible={false} onPress={hideKeyboard} style={null}>
        <DSTopNavigation
          colorVariant={colorVariant}
          back={goBack}
          leftItems={{
            defaultState: {
              items: [
                {
                  canShrink: true,
                  item: (
                    <DSText
                      typography="p1Light"
                      maxFontSizeMultiplier={1.5}
                      accessibilityRole="header"
                      color={titleColor}
                      shouldVerticalAlignCenter
                    >
                      {getHeaderTitle()}
                    </DSText>
                  ),
                },
              ],
            },
          }}
          rightItems={rightItem ? { defaultState: { items: [{ item: rightItem }] } } : undefined}
        />
      </Touchable>
      {shouldHideSearchBar ? null : (
        <>
          <DSSpacer size={DSGrid[8]} orientation="column" />
          <SearchScreenSearchBar />
          <DSSpacer size={DSGrid[8]} orientation="column" />
        </>
      )}
    </>
  );
});
