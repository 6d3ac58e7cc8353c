const memories = new Set<Map<string, unknown>>();

/** A map for what outlives its screen but not its leader: another leader's sign-in empties it. */
export function leaderMemory<Value>(): Map<string, Value> {
  const memory = new Map<string, Value>();
  memories.add(memory);
  return memory;
}

export const forgetLeader = () => memories.forEach((memory) => memory.clear());
