/*
 * Builds the requests for one exam level, from reading it through beginning it and answering or
 * clearing its questions to handing it in. Reads name the paper and level in the query, while
 * writes send them in the body under `level/participate/`, together with the user who makes the
 * change. Each write also takes a key from its caller, which goes into the headers, so a repeated
 * try can carry the same one.
 */
import {
  author,
  doGet,
  doPost,
  doPut,
  withQuery,
  yesUnless,
  yesWithData,
} from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { ExamDetail, ExamQuestion, ExamResult } from '../../rules/examRecords';

/** A level of a paper. */
export type ExamLevel = { quizId: Id; quizLevel: number; quizType: string };

export type ExamLevelDetail = {
  questions: ExamQuestion[];
  /** Once the player has begun. */
  userParticipationInfo?: ExamResult;
  sscDetail?: ExamDetail;
};

const url = `${environment.VORNELLE_URL_V1}user/ssc/`;
const participate = `${url}level/participate/`;
const et = 'ssc_cgl';

/**
 * Shared by answering, clearing and handing in; beginning a level is a POST and records
 * `createdBy` instead.
 */
const put = <Data>(name: string, body: object, key: string) =>
  doPut<Data>(`${participate}${name}`, { ...body, updatedBy: author() }, keyHeaders(key));

/** The calls of the exam, beside its lists of levels. */
export const sscService = {
  // `quiz` and its fields may be absent, so `loadTest` falls back to an empty object and checks
  // for questions first.
  getLevelDetail: ({ quizId, quizLevel, quizType }: ExamLevel) =>
    doGet<{ quiz?: Partial<ExamLevelDetail> }>(
      withQuery(`${url}level/detail/get`, { et, qt: quizType, ql: quizLevel, qid: quizId }),
    ),

  getCategoryInfo: (quizType: string) =>
    doGet<{ sscDetail?: ExamDetail }>(withQuery(`${url}detail/get`, { et, qt: quizType })),

  initiateLevel: (level: ExamLevel, key: string) =>
    doPost(`${participate}init`, { ...level, createdBy: author() }, keyHeaders(key)),

  submitAnswer: (
    answer: ExamLevel & {
      questionId: Id;
      userOptionIds: readonly Id[];
      attemptedInLanguage: string;
    },
    key: string,
  ) => put('answer', answer, key).then(yesUnless('level_not_begun', 'level_not_reached')),

  clearAnswer: (question: ExamLevel & { questionId: Id }, key: string) =>
    put('clear', question, key).then(yesUnless()),

  // The reply holds the result itself, hence `yesWithData` here.
  submitLevel: (level: ExamLevel & { totalTimeTaken: number }, key: string) =>
    put<ExamResult>('submit', level, key).then(yesWithData),
};
