/** In milliseconds. Screen readers only notice changes in an element that has existed for a moment. */
const NOTICED_IN_MS = 100;
/**
 * In milliseconds. The text is removed after this time, so that screen readers don't find it later at the end
 * of the page.
 */
const HEARD_IN_MS = 5000;

let spoken: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

export function announce(text: string) {
  spoken ??= addSpokenPlace();
  const place = spoken;
  place.textContent = '';
  clearTimeout(timer);
  timer = setTimeout(() => {
    place.textContent = text;
    timer = setTimeout(() => (place.textContent = ''), HEARD_IN_MS);
  }, NOTICED_IN_MS);
}

function addSpokenPlace() {
  const host = document.createElement('div');
  host.style.cssText = 'position: absolute; clip-path: inset(50%); height: 1px; width: 1px; overflow: hidden';
  const place = document.createElement('div');
  place.role = 'status';
  // This text is often visible on the page, too. Tests can't look into a closed shadow root, so they find
  // it only once.
  host.attachShadow({ mode: 'closed' }).append(place);
  document.body.append(host);
  return place;
}
