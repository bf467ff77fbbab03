// Whole screens take their time on a busy machine; waiting longer costs a passing test nothing.
require('@testing-library/react').configure({ asyncUtilTimeout: 15_000 });
