afterEach(() => jest.resetModules());

test.each([
  { build: '', variation: true, isOn: true, environment: 'production' },
  { build: '', variation: false, isOn: false, environment: 'production' },
  { build: '.stage', variation: true, isOn: false, environment: 'beta' },
  { build: '.stage.qa', variation: false, isOn: true, environment: 'beta' },
  { build: '.alpha', variation: false, isOn: true, environment: 'alpha' },
])('in the build "$build", with the flag set to $variation, bug reports are on: $isOn', async (example) => {
  jest.doMock('~/platform/app-info', () => ({ applicationId: `com.kiv${example.build}`, appVersion: '1' }));
  const { enableShakebugs } = await import('./shakebugs');
  const service = (await import('~/platform/bug-reports')).getBugReportSetUp;
  enableShakebugs(example.variation);
  const { isFeedbackEnabled, key, metadata } = service();
  expect({ isOn: isFeedbackEnabled, isStarted: Boolean(key) }).toEqual({
    isOn: example.isOn,
    isStarted: example.isOn,
  });
  expect(metadata).toEqual({ environment: example.environment, revision: 'none' });
});
