import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { DSText } from 'design-system';
import { Button, TextInput } from 'react-native';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setSearchTerm } from '~/store/slices/search';
import { navigationRef, useSearchNavigation } from '~/utils/navigation';

import { useSearchTerm } from './use-search-term';
import { useSharedTermField } from './use-shared-term-field';

test('a search that was cleared before another screen opened is empty when the member comes back', async () => {
  const { store } = await startBackend('rosa');
  function Search() {
    const navigation = useSearchNavigation();
    const { text, changeText } = useSharedTermField();
    const leave = () => {
      store.dispatch(setSearchTerm(''));
      navigation.push('ImportRecipe');
    };
    return (
      <>
        <TextInput accessibilityLabel="Term" value={text} onChangeText={changeText} />
        <DSText typography="p2Light">{useSearchTerm() === '' ? 'Landing' : 'Results'}</DSText>
        <Button title="Leave" onPress={leave} />
      </>
    );
  }
  await openScreen({ store, name: 'StartMealSearchScreen', screen: Search, leadsTo: ['ImportRecipe'] });
  const field = screen.getByLabelText<HTMLInputElement>('Term');
  await userEvent.type(field, 'soup');
  await screen.findByText('Results');
  await userEvent.click(screen.getByText('Leave'));
  await screen.findByText('ImportRecipe');
  await act(async () => navigationRef.goBack());
  await screen.findByText('Landing');
  expect(field.value).toBe('');
});
