import { statusString } from '@/core/config/statusString';
import { withData, type ApiResponse } from '@/core/services/http';
import type { ExamResult } from '../../rules/examRecords';
import { sscService, type ExamLevel, type ExamLevelDetail } from './sscService';

/** Of a test that has been handed in, as the level has it. */
export const findResult = ({
  userParticipationInfo: known,
  sscDetail,
}: Partial<ExamLevelDetail> = {}): ExamResult | undefined =>
  known?.status === statusString.over ? { ...known, sscDetail } : undefined;

export const loadResult = async (level: ExamLevel): Promise<ApiResponse<ExamResult>> =>
  withData(await sscService.getLevelDetail(level), ({ quiz }) => findResult(quiz));
