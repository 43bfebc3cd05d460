import { foodBarCodeIsValid } from './food-barcode';

it.each([
  ['12345', false],
  ['123456', true],
  ['12345678901234', true],
  ['123456789012345', false],
  ['12345A', false],
  ['123-456', true],
])('%s can be a food’s barcode: %s', (code, isValid) => {
  expect(foodBarCodeIsValid(code)).toBe(isValid);
});
