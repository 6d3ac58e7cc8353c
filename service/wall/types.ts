import type { WallAttachment } from '../../src/api/records/wall';

/** Something that a member did: her id, and the time in milliseconds. */
export type Deed = { by: number; at: number };

export type Comment = Deed & { text: string };

export type Poll = {
  id: number;
  /** In Hindi and in English. An answer's id is its place, from 1. */
  question: [string, string];
  answers: [string, string][];
  opensAt: number;
  closesAt: number;
  /** The answer's id, by the member's. */
  votes: Record<string, number>;
};

export type Post = Deed & {
  uuid: string;
  content: string;
  /** An address that is a path points into this service. */
  attachments: WallAttachment[];
  /** Only its author sees a post that is under review. */
  standing: 'open' | 'underReview' | 'reported';
  poll?: Poll;
  likes: Deed[];
  shares: Deed[];
  comments: Comment[];
};

export type Follow = Deed & { whom: number };

export type Wall = {
  posts: Post[];
  follows: Follow[];
  /** The notifications up to this time count as read, and so do the later ones with these ids. */
  readUntil: number;
  readIds: string[];
  lastTime: number;
};
