// A debugger may have put its own XMLHttpRequest in place of the platform's, which it keeps aside.
const { originalXMLHttpRequest } = globalThis as { originalXMLHttpRequest?: typeof XMLHttpRequest };

if (originalXMLHttpRequest) globalThis.XMLHttpRequest = originalXMLHttpRequest;

export {};
