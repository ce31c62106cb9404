/*
 * Runs two workshops, stove and school, on the same helpers; they differ in message names and in
 * what a finished job reports. A list of papers sets the crew, a compose message gives a job to
 * the workers of one quality, and the end message frees the crew and records the outcome. That
 * outcome stays in compose until the result is taken.
 */
import type { MainCity as Messages } from '../../../../content/made/messages';
import { datasOf } from '../../../helpers/data';
import type { Reducers } from '../../../newReducer';
import { change, copy } from '../../shared/slices';

interface Workshop {
  worker?: Messages.Worker[];
  study?: Messages.Study[];
  /** Nothing; 1 after a failure; 2 and what was made. */
  compose?: number[];
}

const FAILED = 1;
const MADE = 2;

/** The new level comes under each workshop's own names. */
const endStudy = (workshop: Workshop, level: object) => change(workshop, { ...level, study: [] });

const placePapers = (workshop: Workshop, { list }: { list?: Messages.Worker[] }) => change(workshop, { worker: list });

/**
 * Changes the matching workers in place, so the workshop itself can be returned. A quality that
 * nobody has changes nothing.
 */
function compose(workshop: Workshop, { quality, paperId, expired }: Messages.MsgComposePaperRsp) {
  for (const worker of datasOf(workshop.worker, 'quality', quality) ?? []) {
    change(worker, { itemId: paperId, paperId, expired });
  }
  return workshop;
}

/**
 * Frees the whole crew, not just the worker who had the job, as the message does not say which one
 * that was.
 */
function endCompose(workshop: Workshop, made: number[]) {
  for (const worker of workshop.worker ?? []) change(worker, { itemId: 0, paperId: 0, expired: 0 });
  return change(workshop, { compose: made });
}

/**
 * A workshop without a worker list keeps its outcome. An empty list still counts as a crew, and
 * its outcome is cleared.
 */
const takeResult = (workshop: Workshop) => (workshop.worker ? endCompose(workshop, []) : workshop);

export const stove: Reducers<'MainCity'> = {
  MsgWorkerStudyRsp: copy('study'),
  MsgStudyEndRsp: endStudy,
  MsgUseSWPaperRsp: placePapers,
  MsgComposePaperRsp: compose,
  // With result 1 and id 50 this records [2, 50]; with result 0 it records [1] and drops the id.
  MsgComposeEndRsp: (workshop: Workshop, { result, id }) => endCompose(workshop, result ? [MADE, id] : [FAILED]),
  MsgSWComposeResRsp: takeResult,
};

export const school: Reducers<'MainCity'> = {
  MsgStudentStudyRsp: copy('study'),
  MsgSTStudyEndRsp: endStudy,
  MsgUseSTPaperRsp: placePapers,
  MsgSTComposePaperRsp: compose,
  // The school adds two numbers: id 50, count 3 and total 5 become [2, 50, 3, 5].
  MsgSTComposeEndRsp: (workshop: Workshop, { result, id, count, total }) =>
    endCompose(workshop, result ? [MADE, id, count, total] : [FAILED]),
  MsgSTComposeResRsp: takeResult,
};
