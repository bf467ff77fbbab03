/** The questions and answers of one language. Both languages hold the same ones, in the same order. */
export type FaqTexts = {
  categoryId: number;
  /** Absent where the list of categories leaves the group out. */
  title?: string;
  /** Addresses within an answer become links. */
  questions: { question: string; answer: string }[];
}[];
