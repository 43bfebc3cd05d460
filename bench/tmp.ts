import { measureReturningMember } from './returning-member.ts';
import { printFigures } from './figures.ts';
import { measurePresses } from './presses.ts';
process.env.CHROMIUM = '/usr/bin/chromium';
if (process.argv[2] === 'r') printFigures('Return', await measureReturningMember());
else printFigures('Presses', await measurePresses());
process.exit();
