import { configure, getConfig } from '@testing-library/react';

const HEADING = '\n\nOn the screen: ';

const { eventWrapper } = getConfig();
const isWithinStep = () => (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT;

configure({
  // In milliseconds. A busy computer needs this much time.
  asyncUtilTimeout: 10_000,
  /** Adds the texts on the screen. By default, the printed elements end before the first text. */
  getElementError(message) {
    // `waitFor` calls this again with the message of the last error, which already contains the texts.
    const [reason] = (message ?? '').split(HEADING);
    const texts = [...document.querySelectorAll('[dir=auto]')]
      .filter((element) => !element.closest('[inert]'))
      .map(({ textContent }) => textContent);
    const error = new Error(`${reason}${HEADING}${texts.join(' | ')}`);
    error.name = 'TestingLibraryElementError';
    return error;
  },
  /**
   * Keeps the current step open if rendering causes an event, for example when a text field loses the focus.
   * By default, the end of the event would end the step as well, and React would warn about its remaining updates.
   */
  eventWrapper: (send) => (isWithinStep() ? send() : eventWrapper(send)),
});
