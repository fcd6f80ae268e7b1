// What the phone's modules do natively is replaced here, once for all tests.
export {};
