import { readPictureToShare } from './picture-to-share';

jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async () => 'file:///smaller' }));

const uri = 'file:///photos/2.jpg';
const named = { uri, name: '2.jpg', type: 'image/jpeg' };
const rewritten = { uri: 'file:///smaller', name: 'IMG_1.jpg', type: 'image/jpeg' };

test.each([
  ['as it was taken', 'IMG_1.png', 'image/png', 4_000_000, undefined],
  ['as a smaller JPEG, if the service would refuse it', 'IMG_1.jpeg', 'image/jpeg', 18_000_000, rewritten],
  ['as a JPEG, if browsers can’t show it', 'IMG_1.heic', 'image/heic', 2_000_000, rewritten],
  ['even if the phone doesn’t give its name', undefined, 'image/jpeg', 4_000_000, named],
])('a photo is shared %s', async (_how, name, type, size, file) => {
  expect(await readPictureToShare({ uri, name, type, size })).toEqual(file ?? { uri, name, type });
});
