// The same for levels from 51 on.
#load "../fair.csx"
Promise(51, 1.9f, 0, 0, 32, 57, 2.2f);
Promise(52, 1.8f, 0, 0, 32, 62, 2.1f);
Promise(54, 1.9f, 1.7f, 0, 32, 52, 2.1f);
Promise(55, 1.9f, 2.1f, 0, 32, 57, 2.1f);
Promise(57, 1.6f, .6f, 0, 32, 67, 2.1f);
