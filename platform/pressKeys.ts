export {}; // phones' systems press by themselves what the keyboard's focus is on
