/** Players up to this rank tell others of their place, the rest that they took part. */
export const shareQuizWinnerPostForTop = 10;

export const isTopTen = (rank: number) => rank <= shareQuizWinnerPostForTop;
