import type { Answer } from '../answers.ts';
import { createService, type Everyone } from '../request.ts';

/** Tells Android which app opens links to this host: the one that is signed with these certificates. */
export const assetLinks = createService<Everyone>();

assetLinks.get('/', (c): Answer<unknown> => {
  const certificates = (process.env.APP_CERTIFICATES ?? '')
    .split(',')
    .map((certificate: string) => certificate.trim())
    .filter(Boolean);
  const target = {
    namespace: 'android_app',
    package_name: process.env.APPLICATION_ID ?? 'com.joinkiv.result.debug',
    sha256_cert_fingerprints: certificates,
  };
  return c.json(
    certificates.length > 0 ? [{ relation: ['delegate_permission/common.handle_all_urls'], target }] : [],
  );
});
