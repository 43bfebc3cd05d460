import { useEffect, useState, type FunctionComponent } from 'react';

import { whenIdle } from '~/platform/idle/when-idle';

import { lazyScreen } from './lazy-screen';
import { ScreenFrame } from './ScreenFrame';

/** A component that nobody waits for: it comes once the first screen shows, or not at all without a network. */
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
