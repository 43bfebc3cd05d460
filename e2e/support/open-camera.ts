import { openApp, type Scope } from './app.ts';
import { fakeCamera } from './fake-camera.ts';
import { signIn } from './sign-in.ts';

export type FakeCamera = ReturnType<typeof fakeCamera>;

/** Signs in a member and opens the camera. `putBefore` chooses what the camera shows. */
export async function openCamera(
  scope: Scope,
  putBefore: (camera: FakeCamera) => Promise<unknown>,
  changes: Record<string, string | number> = {},
) {
  const camera = fakeCamera(scope);
  await putBefore(camera);
  const app = await openApp(scope, { browserArguments: camera.browserArguments });
  await app.control(changes);
  const { page } = app;
  await signIn(page, 'fiona@kiv.test');
  await page.getByTestId('log-button').click();
  const shutter = page.getByTestId('shutter-button');
  await shutter.waitFor();
  return { ...app, camera, shutter };
}
