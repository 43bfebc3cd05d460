import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { ToggleSwitch } from './ToggleSwitch';

test('a tap while the switch is turning on turns it off again', async () => {
  const taps: boolean[] = [];
  function Owner() {
    const [isActive, setIsActive] = useState(false);
    return (
      <ToggleSwitch
        isActive={isActive}
        onToggle={(isOn) => {
          taps.push(isOn);
          setIsActive(isOn);
        }}
      />
    );
  }
  render(<Owner />);
  const tapAfter = async (milliseconds: number) => {
    await act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));
    fireEvent.click(screen.getByRole('switch'));
  };
  await tapAfter(0);
  await tapAfter(80);
  await tapAfter(300);
  expect(taps).toEqual([true, false, true]);
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('true');
});
