// Lets Node load the pure rules of src/domain as they stand: `~/…` is src/, and endings may be left out.
import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath } from 'node:url';

const source = new URL('../src/', import.meta.url).href;
const dates = new URL('../node_modules/date-fns/', import.meta.url).href;

registerHooks({
  resolve(specifier, context, next) {
    const wanted = specifier.startsWith('~/') ? source + specifier.slice(2) : specifier;
    if (!/^(file:|\.)/.test(wanted)) return next(wanted, context);
    // Node would read the long package.json of these modules anew for each of them, which was half of the start.
    if (context.parentURL?.startsWith(dates) && context.conditions.includes('import'))
      return { url: new URL(wanted, context.parentURL).href, format: 'module', shortCircuit: true };
    const path = fileURLToPath(new URL(wanted, context.parentURL));
    const ending = ['', '.ts', '/index.ts'].find(
      (end) => /\.\w+$/.test(path + end) && existsSync(path + end),
    );
    return next(wanted + (ending ?? ''), context);
  },
});
