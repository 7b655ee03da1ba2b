/*
 * Declares the records, requests and responses of the artifact feature. Each field pairs a
 * readable name with a letter, and the letters start again at `a` in each message. Requests also
 * carry their path, and the service pairs each one with its response.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, struct, record, records, request, response, text } from '@/net/record';
import type { ClaimStatus } from '@/proto-enums';

/**
 * Fields can be missing: `Artifact.update` reads a missing level as 1 and a missing tier as 0.
 */
export class ArtifactPb extends struct('ArtifactPb', {
  id: text('a'),
  cfgId: number('b'),
  level: number('c'),
  tier: number('d'),
}) {}

export class ArtifactQuestPb extends struct('ArtifactQuestPb', {
  id: text('a'),
  cfgId: number('b'),
  status: number<ClaimStatus>('c'),
}) {}

export class ArtifactDataRequest extends request('ArtifactDataRequest', '/api/artifact/data', {}) {}
export class ArtifactDataResponse extends response('ArtifactDataResponse', {
  artifacts: records('a', () => ArtifactPb),
  quests: records('b', () => ArtifactQuestPb),
}) {}

/**
 * Uses the configuration id, because an artifact that isn't owned yet has no `id` of its own.
 */
export class ArtifactActivateRequest extends request('ArtifactActivateRequest', '/api/artifact/activate', {
  cfgId: number('a'),
}) {}
export class ArtifactActivateResponse extends response('ArtifactActivateResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ArtifactClaimRequest extends request('ArtifactClaimRequest', '/api/artifact/claim', {
  cfgId: number('a'),
}) {}
export class ArtifactClaimResponse extends response('ArtifactClaimResponse', {
  results: record('a', () => CmdResultsPb),
  quest: record('b', () => ArtifactQuestPb),
}) {}

/**
 * The response brings results but no artifact, so `ArtifactService` adds the level itself. The
 * tier upgrade works the same way.
 */
export class ArtifactLevelUpRequest extends request('ArtifactLevelUpRequest', '/api/artifact/level-up', {
  id: text('a'),
}) {}
export class ArtifactLevelUpResponse extends response('ArtifactLevelUpResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ArtifactTierUpRequest extends request('ArtifactTierUpRequest', '/api/artifact/tier-up', {
  id: text('a'),
}) {}
export class ArtifactTierUpResponse extends response('ArtifactTierUpResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ArtifactResetRequest extends request('ArtifactResetRequest', '/api/artifact/reset', {
  id: text('a'),
}) {}
/**
 * Here `results` has the letter `b`, unlike in the other responses with results, where it is `a`.
 * The artifact replaces the local level and tier.
 */
export class ArtifactResetResponse extends response('ArtifactResetResponse', {
  artifact: record('a', () => ArtifactPb),
  results: record('b', () => CmdResultsPb),
}) {}
