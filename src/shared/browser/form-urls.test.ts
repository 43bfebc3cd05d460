import type { MemberProfile } from '~/domain/test-programme/member';
import { settings } from '~/platform/settings';

import { surveyMonkeyURL, typeformURL, typeformURLFreemium } from './form-urls';

const paula: MemberProfile = {
  username: 'paula',
  first_name: 'Paula Ann',
  user_type: 'product',
  app_access_status: 'Allow',
  tags: ['a', 'b'],
  studies: [{ study: 'PRODUCT1', cohort: 'NS' }],
};

it('the URL of a form says who the member is, in the order that the forms expect', () => {
  const member = 'f_name=Paula%20Ann&n=paula&user_type=product&study=PRODUCT1&cohort=NS&tags=a%2Cb';
  expect(typeformURL('x1', paula, { rating: 3, tag: undefined })).toBe(
    `${settings.typeformHost}/to/x1?${member}&rating=3`,
  );
  expect(surveyMonkeyURL('x2', paula, { platform: 'android' })).toBe(
    `${settings.surveyMonkeyHost}/r/x2?${member}&user_id=paula&platform=android`,
  );
  expect(typeformURLFreemium('x3', 'fiona', { input: 'a&b' })).toBe(
    `${settings.typeformHost}/to/x3?username=fiona&input=a%26b`,
  );
  expect(typeformURL('x4', undefined)).toBe(`${settings.typeformHost}/to/x4?n=unknown`);
});
