/** Readers notice a change only of what has been there for a moment. */
const NOTICED_IN_MS = 100;
/** Who reads on to the end of a page should find nothing there of an earlier one. */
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
  // What is said often stands on the page, too, and is to be found there once.
  host.attachShadow({ mode: 'closed' }).append(place);
  document.body.append(host);
  return place;
}
