// On Android another thread scrolls and draws.
export {};
