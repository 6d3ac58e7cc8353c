export function asError(thrown: unknown): Error {
  if (thrown instanceof Error) return thrown;
  // Of a thrown record only the message: it may be a whole request, with the session token.
  const { message = thrown } = (thrown ?? {}) as { message?: unknown };
  return new Error(String(message));
}
