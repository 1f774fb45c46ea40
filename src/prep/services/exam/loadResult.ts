import { statusString } from '@/core/config/statusString';
import { withData, type ApiResponse } from '@/core/services/http';
import type { ExamResult } from '../../rules/examRecords';
import { sscService, type ExamLevel } from './sscService';

/** The result of a test that has been handed in, as the level has it. */
export const loadResult = async (level: ExamLevel): Promise<ApiResponse<ExamResult>> =>
  withData(await sscService.getLevelDetail(level), ({ quiz }) =>
    quiz?.userParticipationInfo?.status === statusString.over
      ? { ...quiz.userParticipationInfo, sscDetail: quiz.sscDetail }
      : undefined,
  );
