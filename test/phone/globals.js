// What a phone's engine and its globals know less of than Node's, with the native half of its `fetch`.

const unknown = [
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [Map, 'groupBy'],
  [Object, 'groupBy'],
  ...['union', 'intersection', 'difference', 'isSubsetOf'].map((name) => [Set.prototype, name]),
  ...['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'].map(
    (name) => [Intl, name],
  ),
];
for (const [owner, name] of unknown) delete owner[name];

const { request } = require('http');

const { SharedObject } = globalThis.expo;

/** The backend of the tests: the computer, as the Android emulator sees it. */
const toReal = (address) => address.replace('http://10.0.2.2:4000', process.env.PHONE_TEST_BACKEND);

class NativeResponse extends SharedObject {
  queue = [];
  isStreaming = false;
  ended = new Promise((resolve) => {
    this.end = resolve;
  });

  get status() {
    return this.answer?.statusCode ?? -1;
  }
  get statusText() {
    return this.answer?.statusMessage ?? '';
  }
  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  get url() {
    return this.address;
  }
  get redirected() {
    return false;
  }
  get bodyUsed() {
    return this.isStreaming;
  }

  takeQueue() {
    return new Uint8Array(Buffer.concat(this.queue.splice(0)));
  }
  receive(answer) {
    this.answer = answer;
    answer.on('data', (part) => {
      if (this.isStreaming) this.emit('didReceiveResponseData', new Uint8Array(part));
      else this.queue.push(part);
    });
    answer.on('end', () => {
      if (this.isStreaming) this.emit('didComplete');
      this.end();
      this.emit('readyForJSFinalization');
    });
  }
  async startStreaming() {
    if (this.answer.complete) return this.takeQueue();
    this.isStreaming = true;
    this.emit('didReceiveResponseData', this.takeQueue());
    return null;
  }
  async cancelStreaming() {}
  async arrayBuffer() {
    await this.ended;
    return this.takeQueue().buffer;
  }
  async text() {
    await this.ended;
    return Buffer.from(this.takeQueue()).toString();
  }
}

class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  start(address, { method, headers }, body) {
    this.response.address = address;
    return new Promise((resolve, reject) => {
      this.fail = reject;
      this.sent = request(toReal(address), { method, headers: Object.fromEntries(headers) }, (answer) => {
        this.response.receive(answer);
        resolve();
      });
      this.sent.on('error', reject);
      this.sent.end(body ?? undefined);
    });
  }
  async cancel() {
    this.fail(new Error('Fetch request has been canceled'));
    this.sent.destroy();
  }
}

globalThis.expo.modules.ExpoFetchModule = { NativeRequest, NativeResponse };

const { FileSystemUploadTask } = require('../../node_modules/expo-file-system/mocks/FileSystem');
FileSystemUploadTask.prototype.start = async (address, file, { httpMethod: method, headers }) => {
  const response = new NativeResponse();
  await new NativeRequest(response).start(
    address,
    { method, headers: Object.entries(headers) },
    await file.bytes(),
  );
  return { status: response.status, body: await response.text() };
};

// Those that react-native brings along.
const { AbortController, AbortSignal } = require('abort-controller/dist/abort-controller');
const { Headers, Request, Response } = require('whatwg-fetch');
Object.assign(globalThis, { AbortController, AbortSignal, Headers, Request, Response });
require('expo/src/winter/AbortSignal').installAbortSignalPatch(AbortSignal);

// The function of Jest's preset prints an error if the app gets a response after the end of a test file.
globalThis.requestAnimationFrame = (callback) => setTimeout(() => callback(Date.now()), 0);

globalThis.FormData = jest
  .requireActual('expo/src/winter/FormData')
  .installFormDataPatch(require('react-native/Libraries/Network/FormData').default);
