// The same for levels from 41 on.
#load "../fair.csx"
Promise(41, 1.8f, 2.2f, 0, 32, 57, 2.2f);
Promise(42, 1.9f, 3.1f, 0, 32, 62, 2.2f);
Promise(44, 2.4f, 2.9f, 0, 32, 52, 2.2f);
Promise(47, 2.3f, 1.3f, 2.5f, 32, 67, 2.1f);
Promise(49, 2.8f, 3, 0, 32, 57, 2.1f);
Promise(50, 2.4f, 0, 3.5f, 42, 75, 1.8f);
