import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { RootStack } from '~/shared/navigation/root-stack';
import { createStore } from '~/store/store';

import { UGCIntro } from './UGCIntro';

const NextScreen = () => null;

it('remembers the barcode of an unknown product for the photo screens', () => {
  const store = createStore();
  const navigation = createNavigationContainerRef();
  const Intro = () => (
    <UGCIntro barcode="1234567890128" onClose={() => undefined} onPress={() => undefined} />
  );
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <RootStack.Navigator>
          <RootStack.Screen name="Capture" component={Intro} />
          <RootStack.Screen name="UGCInfo" component={NextScreen} />
        </RootStack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button'));
  expect(store.getState().addFoodToDatabase.missingBarcode).toBe('1234567890128');
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'UGCInfo', params: { imageType: 'barcode' } });
});
