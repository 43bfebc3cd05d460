import { pressWhatMovedAway } from '.';

pressWhatMovedAway();

const presses: string[] = [];
// Listens at the root, as the app does.
document.body.addEventListener('click', ({ target }) => {
  const control = (target as Element).closest('a');
  if (control) presses.push(control.id);
});
const on = (id: string) => document.getElementById(id)!;
const at = (clientX: number, detail = 1) => ({
  clientX,
  clientY: 0,
  detail,
  bubbles: true,
  cancelable: true,
});

beforeEach(() => {
  presses.length = 0;
  document.body.innerHTML =
    '<div id="bar"><a id="food" tabindex="0"><i id="icon"></i></a><a id="diary" tabindex="0"></a></div>';
});

test.each([
  ['what slid on beneath the finger', 'icon', 'diary', at(0), ['food']],
  ['what slid on so far that the browser finds none of the two', 'icon', 'bar', at(3), ['food']],
  ['what stands still', 'icon', 'food', at(0), ['food']],
  ['nothing, where nothing was touched', 'bar', 'diary', at(0), []],
  ['nothing, once the finger is drawn away', 'food', 'bar', at(60), []],
  ['what a screen reader names', 'food', 'diary', at(0, 0), ['diary']],
])('a press goes to %s', (_case, touched, released, release, pressed) => {
  on(touched).dispatchEvent(new MouseEvent('pointerdown', at(0)));
  on(released).dispatchEvent(new MouseEvent('click', release));
  expect(presses).toEqual(pressed);
});

test('a control that has gone takes no press, nor does what has taken its place', () => {
  on('food').dispatchEvent(new MouseEvent('pointerdown', at(0)));
  on('food').remove();
  on('diary').dispatchEvent(new MouseEvent('click', at(0)));
  expect(presses).toEqual([]);
});
