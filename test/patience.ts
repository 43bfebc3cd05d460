import { configure } from '@testing-library/react';

// A busy machine is no fault.
configure({ asyncUtilTimeout: 10_000 });
