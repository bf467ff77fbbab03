/** The backend's no, for `answerWith`. */
export const refusal = (code: number, message: string) => Response.json({ error: { code, message } });
