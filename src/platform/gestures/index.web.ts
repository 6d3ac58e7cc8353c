// The browser's pointer events need no set-up, which keeps the gesture library out of its script.
export {};
