import { DSColors, DSGrid, DSScreen, DSSpacer, hexToRGBA } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { memo, use } from 'react';
import { KeyboardAvoidingView } from 'react-native';

import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { SearchSuggestionBar } from '~/shared/search-stack/SearchSuggestionBar';
import { setSearchTerm } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';

import { LoggingMethod } from './LoggingMethod';
import { LoggingMethodSwitch } from './LoggingMethodSwitch';
import { SearchScreenHeader } from './SearchScreenHeader';

interface Props {
  /** A term that the member can search for with one press. */
  searchSuggestion?: string;
}

/**
 * The common layout of the search screens. `SearchScreenContext` contains the settings in which they differ.
 */
export const SearchScreenComponent = memo(function SearchScreenComponent({ searchSuggestion }: Props) {
  const dispatch = useAppDispatch();
  const { loggingMethod = 'textSearch', setLoggingMethod } = use(SearchScreenContext);

  if (loggingMethod === 'photoLogging') {
    return (
      <DSScreen
        scrollDisabled
        horizontalPadding={false}
        keyboardAvoiding={false}
        backgroundColor="surfaceInverse"
        statusBarStyle="light-content"
        enableOverlayHeaderShadow={false}
        overlayHeader={
          <LinearGradient colors={[`${surfaceInverse} 10%`, hexToRGBA(surfaceInverse, 0)]}>
            <SearchScreenHeader colorVariant="transparent" titleColor="textInverse" shouldHideSearchBar />
            <DSSpacer size={DSGrid[24]} orientation="column" />
          </LinearGradient>
        }
      >
        <LoggingMethod loggingMethod={loggingMethod} />
      </DSScreen>
    );
  }
  return (
    <>
      <DSScreen
        scrollDisabled
        horizontalPadding={false}
        keyboardAvoiding={false}
        stickyHeader={
          <SearchScreenHeader
            rightItem={
              <LoggingMethodSwitch setContentView={setLoggingMethod} initialLoggingMethod={loggingMethod} />
            }
          />
        }
      >
        <LoggingMethod loggingMethod={loggingMethod} />
      </DSScreen>
      {searchSuggestion ? (
        // Without this, a phone's keyboard would cover the suggestion.
        <KeyboardAvoidingView behavior="padding">
          <SearchSuggestionBar
            text={searchSuggestion}
            onPress={() => dispatch(setSearchTerm(searchSuggestion))}
          />
        </KeyboardAvoidingView>
      ) : null}
    </>
  );
});

const { surfaceInverse } = DSColors;
