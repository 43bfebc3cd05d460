import { fireEvent, render, screen } from '@testing-library/react';

import { loadLaterIcons } from '../../icons/icon-drawings';
import { DSText } from '../text/DSText';
import { DSListItem } from './DSListItem';

beforeAll(loadLaterIcons);

const textOf = (text: string) => <DSText typography="p4Light">{text}</DSText>;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('pressing the row opens it, except on its arrow and its actions', () => {
  const open = jest.fn();
  const remove = jest.fn();
  render(
    <DSListItem
      title="Avocado"
      onPress={open}
      rightItem={textOf('2 h')}
      swipeableActions={[{ icon: 'Bin', accessibilityLabel: 'Delete', onPress: remove }]}
    >
      {textOf('Rich in fibre')}
    </DSListItem>,
  );
  press('Avocado');
  fireEvent.click(screen.getByText('2 h'));
  expect(open).toHaveBeenCalledTimes(2);

  press('Expand content');
  screen.getByText('Rich in fibre');
  press('Hide content');
  expect(screen.queryByText('Rich in fibre')).toBeNull();

  press('Delete');
  expect(remove).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(2);
});

test.each([
  ['both', { subtitle: '1 medium', mealImpactScore: -3 }, 'Avocado1 medium · Meal impact: -3'],
  ['the impact alone', { mealImpactScore: 5 }, 'AvocadoMeal impact: 5'],
  ['an impact of 0', { mealImpactScore: 0 }, 'Avocado'],
  ['a score of 0', { score: 0, rightItem: textOf('New') }, 'AvocadoNew'],
])('the row shows only the texts that it has: %s', (_, props, expected) => {
  const { container } = render(<DSListItem title="Avocado" {...props} />);
  expect(container.textContent).toBe(expected);
});
