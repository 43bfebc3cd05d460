import { pressTouchedControl } from '.';

pressTouchedControl();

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
  ['the touched control when another one slides under the finger', 'icon', 'diary', at(0), ['food']],
  ['the touched control when it slides away from the finger', 'icon', 'bar', at(3), ['food']],
  ['a control that doesn’t move', 'icon', 'food', at(0), ['food']],
  ['nothing if no control was touched', 'bar', 'diary', at(0), []],
  ['nothing if the finger moves away', 'food', 'bar', at(60), []],
  ['the control that a screen reader presses', 'food', 'diary', at(0, 0), ['diary']],
])('a press goes to %s', (_case, touched, released, release, pressed) => {
  on(touched).dispatchEvent(new MouseEvent('pointerdown', at(0)));
  on(released).dispatchEvent(new MouseEvent('click', release));
  expect(presses).toEqual(pressed);
});

test('if the touched control is gone, neither it nor its replacement is pressed', () => {
  on('food').dispatchEvent(new MouseEvent('pointerdown', at(0)));
  on('food').remove();
  on('diary').dispatchEvent(new MouseEvent('click', at(0)));
  expect(presses).toEqual([]);
});
