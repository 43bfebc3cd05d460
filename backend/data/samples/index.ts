export { fiona } from './fiona.ts';
export { frank } from './frank.ts';
export { lars } from './lars.ts';
export { paula } from './paula.ts';
export { rosa } from './rosa.ts';
export { stella } from './stella.ts';
export { wanda } from './wanda.ts';
