/** A random UUID of version 4. */
export type RandomUuid = () => string;
