import { useEffect, useState, type FunctionComponent } from 'react';

import { whenIdle } from '~/platform/idle/when-idle';

import { lazyScreen } from './lazy-screen';
import { ScreenFrame } from './ScreenFrame';

/**
 * Returns a component that isn't urgent. It loads when the app is idle, and shows nothing if its code can't
 * be loaded.
 */
export function laterComponent<Props extends object = object>(
  load: () => Promise<FunctionComponent<Props>>,
): FunctionComponent<Props> {
  const Component = lazyScreen(load);

  return function Later(props: Props) {
    const [isIdle, setIsIdle] = useState(false);
    useEffect(() => whenIdle(() => setIsIdle(true)), []);
    return isIdle ? (
      <ScreenFrame isOptional>
        <Component {...props} />
      </ScreenFrame>
    ) : null;
  };
}
