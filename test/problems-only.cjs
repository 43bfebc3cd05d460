const { DefaultReporter } = require('@jest/reporters');

/**
 * Jest expects that its workers end within half a second. They need longer, because Node first frees the memory of all
 * their tests. Jest then says that the tests leak.
 */
const WORKERS_END_LATE = 'A worker process has failed to exit gracefully';

/**
 * Prints failed tests, tests that needed a second try, and whatever else a test file prints, such as warnings. Prints
 * nothing about the others, so that a new warning isn't overlooked.
 */
module.exports = class ProblemsOnly extends DefaultReporter {
  constructor(settings) {
    super(settings);
    const { write } = process.stderr;
    process.stderr.write = (text) => text.includes(WORKERS_END_LATE) || write(text);
  }

  printTestFileHeader(path, config, result) {
    const isWorthReading =
      result.failureMessage ||
      result.console ||
      result.testResults.some((test) => test.retryReasons?.length > 0);
    if (isWorthReading) super.printTestFileHeader(path, config, result);
  }

  onRunComplete(contexts, results) {
    super.onRunComplete(contexts, results);
    const { numPassedTests, numFailedTestSuites, numTotalTestSuites } = results;
    const failures = `, failures in ${numFailedTestSuites} of ${numTotalTestSuites} files`;
    this.log(`${numPassedTests} tests passed${numFailedTestSuites > 0 ? failures : ''}`);
  }
};
