import { findBoxIssue } from './box-barcode';

const OWN = '1234567-BOX1';

test.each([
  [OWN, OWN, undefined],
  ['123456-BOX9', null, undefined],
  ['123456-BOX9', '', undefined],
  ['123456-BOX1', OWN, 'valid-barcode'],
  ['12345-BOX1', null, 'invalid-barcode'],
  ['12345678-BOX1', null, 'invalid-barcode'],
  ['123456-box1', null, 'invalid-barcode'],
  ['123456-BOX12', null, 'invalid-barcode'],
  [` ${OWN}`, OWN, 'invalid-barcode'],
])('scanning “%s” with the own barcode %s finds the issue %s', (scanned, own, issue) => {
  expect(findBoxIssue(scanned, own)).toBe(issue);
});
