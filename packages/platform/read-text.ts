export const readText = (reply: Response) => reply.text();
