/** Warnings of libraries that need no change in the app. */
const KNOWN_WARNINGS = [
  // `GenericForm` gets a function as a parameter. The library warns that a function can't be saved, but the app
  // doesn't save the parameters of screens.
  'Non-serializable values were found in the navigation state',
  // A press can show a component whose code isn't loaded yet. React asks tests to await the press inside `act`,
  // but the testing library doesn't do that. The tests wait for the content of the component instead.
  'A component suspended inside an `act` scope',
  // Rows that can be swiped are measured, but phone tests have no layout.
  'measure() cannot be used with Jest',
];

interface JestConsole {
  /** Missing with `--verbose`: then, Jest prints each message at once. */
  getBuffer?: () => { message: string }[] | undefined;
}

// Jest prints these messages when the test file has finished. Changing `console.warn` instead would make each
// new warning look as if it came from this file.
afterAll(() => {
  const messages = (console as JestConsole).getBuffer?.() ?? [];
  const isNew = ({ message }: { message: string }) => !KNOWN_WARNINGS.some((text) => message.includes(text));
  messages.splice(0, messages.length, ...messages.filter(isNew));
});
