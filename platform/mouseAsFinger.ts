export {}; // phones have fingers
