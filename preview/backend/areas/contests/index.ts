import { type Area, pageOf, perPerson } from '../../area';
import { broker, move } from '../../ledger';
import { convert } from '../../money';
import { standIn } from '../../outside';
import { accountOf, addAccount, DEMO, type Person, VERIFIED } from '../../people';
import { byId, Refusal } from '../../refusal';
import {
  enter,
  entriesBy,
  entriesOf,
  findContest,
  isOver,
  judge,
  leadersOf,
  participantOf,
  plannedOf,
  publicContest,
  seriesFor,
  userContestOf,
} from './entries';
import { certificate, contestPicture, rivalAvatar } from './files';
import { ACCOUNT_TYPES, conditionsOf, type Planned, prizeFor, SERIES } from './programme';

export const CLEO = 'cleo@brimora.example';

const codesOf = perPerson(() => new Set<string>());

const ownEntry = (person: Person, id: string) => byId(entriesBy(person), id);

/**
 * Returns the id at the end of a picture's or document's address. The backend always passes it as `id`, even if the
 * operation's own parameter has another name.
 */
const idIn = (params: object) => String('id' in params && params.id);

function refuseUnlessOpen(person: Person, contest: Planned) {
  const { isKycRequired, allowMultipleJoin, connectionsLimit } = conditionsOf(contest);
  const earlier = entriesBy(person, contest);
  const isLate = contest.allowsLateJoin && contest.status === 'running';
  const tries = allowMultipleJoin || isLate ? connectionsLimit || Infinity : 1;
  if (contest.status !== 'registrationOpen' && !isLate)
    throw new Refusal('RegistrationClosed', 'Registration is closed');
  if (isKycRequired && person.user.status !== 'verified')
    throw new Refusal('KycRequired', 'Please complete the verification');
  if (earlier[0]?.status === 'joined' || earlier.length >= tries)
    throw new Refusal('CannotJoin', 'You cannot join this contest again');
}

const feeOf = (contest: Planned, currency: string) =>
  convert(conditionsOf(contest).entryFee ?? 0, 'USD', currency);

export const contests: Area = {
  people: [
    {
      situation: 'takes part in contests, and has won one (promo code INVITED shows another)',
      user: { ...VERIFIED, email: CLEO, firstName: 'Cleo', lastName: 'Marchetti' },
      accounts: [
        { id: 1401, name: 'Racer', balance: 3200 },
        { id: 1402, name: 'Marathon', balance: 1500 },
        { id: 1403, name: 'Spare', balance: 900 },
        { id: 1404, balance: 40 },
      ],
    },
  ],

  seed(world) {
    const cleo = world.person(CLEO);
    const [racer, marathon] = [accountOf(cleo, 1401), accountOf(cleo, 1402)];
    enter(cleo, findContest(world, 8), racer, { status: 'disqualified' });
    enter(cleo, findContest(world, 4), racer, {
      place: 2,
      info: { nickname: 'Cleopatra', personalDataStatus: 'approved' },
    });
    enter(cleo, findContest(world, 5), racer, { place: 8 });
    enter(cleo, findContest(world, 3), marathon, { place: 4 });
    for (const person of world.people.filter((other) => other !== cleo)) {
      for (const account of person.accounts) {
        const contest = plannedOf(world).find(({ id }) => id === account.contest?.id);
        if (contest) enter(person, contest, account);
      }
    }
  },

  handlers: {
    'user.contest.getAll': ({ person, world }) => {
      const offered = plannedOf(world).filter(
        ({ promoCode }) => !promoCode || codesOf(person).has(promoCode),
      );
      const listed = (contest: Planned) => ({
        ...publicContest(world, contest),
        participant: entriesBy(person, contest).map(participantOf)[0],
      });
      return {
        active: offered.filter((one) => !isOver(one)).map(listed),
        past: offered.filter(isOver).map(listed),
      };
    },

    'user.contest.getSingle': ({ person, world, params, body }) => {
      const contest = findContest(world, params.id);
      const entries = entriesBy(person, contest);
      const entry = entries.find(({ account }) => !body?.login || String(account.login) === body.login);
      const { participant, result } = entry ? userContestOf(entry) : {};
      return {
        contest: publicContest(world, contest),
        participant,
        result,
        participantCountExceeded:
          leadersOf(world, contest).length >= (conditionsOf(contest).maxParticipants || Infinity),
        userConnectionsCount: entries.length,
        accountTypes: ACCOUNT_TYPES,
        groupBreakdown: contest.orderInGroup ? seriesFor(person) : null,
      };
    },

    'user.contest.getRangeRewards': ({ world, params }) => {
      const contest = findContest(world, params.id);
      const length = conditionsOf(contest).winningSeats;
      return pageOf(
        Array.from({ length }, (_, ahead) => prizeFor(contest, ahead + 1)),
        params,
      );
    },

    'user.contest.participant.getLeaders': ({ world, params, body }) =>
      pageOf(leadersOf(world, findContest(world, body.contestId)), params),

    'user.contest.getUserContestsRange': ({ person, params }) =>
      pageOf(entriesBy(person).map(userContestOf), params),

    'user.contest.getUserRewardsRange': ({ person, params }) => {
      const rewards = entriesBy(person)
        .map(userContestOf)
        .flatMap((row) => {
          const winnerInfo = row.participant?.winnerInfo;
          const groupReward = row.groupId
            ? ({ status: 'pendingContest', amountInUsd: SERIES.bonus } as const)
            : null;
          return winnerInfo ? [{ ...row, winnerInfo, groupReward }] : [];
        });
      return pageOf(rewards, params);
    },

    'user.contest.applyPromoCode': ({ person, world, params }) => {
      const code = params.promoCode.trim().toUpperCase();
      if (!code) return { applyResult: 'required' };
      if (!plannedOf(world).some(({ promoCode }) => promoCode === code)) return { applyResult: 'notFound' };
      if (codesOf(person).has(code)) return { applyResult: 'alreadyApplied' };
      codesOf(person).add(code);
      return { applyResult: 'success' };
    },

    'user.contest.getMetaAccountsRange': ({ person, world, params }) => {
      const contest = findContest(world, params.contestId);
      const suitable = person.accounts.filter(({ isDemo, type }) => !isDemo && ACCOUNT_TYPES.includes(type));
      return pageOf(
        suitable.map((account) => judge(account, contest)),
        params,
      );
    },

    'user.contest.participant.join': ({ person, world, params }) => {
      const contest = findContest(world, params.contestId);
      refuseUnlessOpen(person, contest);
      const account = contest.isDemo
        ? addAccount(person, { ...DEMO, name: contest.name, typeId: 4, balance: 10_000 })
        : accountOf(person, params.metaAccountId ?? '');
      const [obstacle] = judge(account, contest).localizableValidationResult;
      if (obstacle) throw new Refusal('AccountCannotJoin', obstacle.translations.en);
      const amount = feeOf(contest, account.currency);
      if (amount)
        move(person, { from: account, to: broker(), amount, contestTransactionType: 'takeEntryFee' });
      enter(person, contest, account);
    },

    'user.contest.participant.leave': ({ person, world, params }) => {
      const contest = findContest(world, params.contestId);
      const [entry] = entriesBy(person, contest);
      if (entry?.status !== 'joined' || isOver(contest))
        throw new Refusal('NotJoined', 'You do not take part in this contest');
      entry.status = 'left';
      entry.account.contest = undefined;
      const amount = feeOf(contest, 'USD');
      if (amount && contest.status === 'registrationOpen') {
        move(person, { from: broker(), to: entry.account, amount, contestTransactionType: 'returnEntryFee' });
      }
    },

    'user.contest.participant.updateInfo': ({ person, world, params, body: { nickname, image } }) => {
      const entry = ownEntry(person, params.participantId);
      if (image && entry.avatar) throw new Refusal('ImageExists', 'There is an avatar already');
      if (image) entry.avatar = Buffer.from(image.data, 'base64');
      entry.info = {
        nickname,
        fileId: image ? world.nextId() : entry.info.fileId,
        personalDataStatus: 'notVerified',
      };
      world.later(() => {
        entry.info.personalDataStatus = 'approved';
      });
    },

    'user.contest.participant.deleteImage': ({ person, params }) => {
      const entry = ownEntry(person, params.participantId);
      if (!entry.avatar) throw new Refusal('ImageNotFound', 'There is no avatar');
      entry.avatar = undefined;
      entry.info.fileId = null;
    },
  },

  resources: {
    'user.contest.getImage': ({ world, params }) => {
      const { id, name } = findContest(world, params.id);
      return contestPicture(id, name);
    },
    'user.contest.participant.getImage': ({ person, params }) => ({
      type: 'image/png',
      data: ownEntry(person, idIn(params)).avatar ?? '',
    }),
    'guest.contest.participant.getImage': ({ world, params }) => {
      const id = Number(idIn(params));
      const avatar = entriesOf(world).find((entry) => entry.id === id)?.avatar;
      return avatar ? { type: 'image/png', data: avatar } : rivalAvatar(id);
    },
    'user.contest.participant.downloadCertificate': ({ person, params }) => {
      const { contestName, place } = userContestOf(ownEntry(person, idIn(params)));
      return certificate([contestName, `Place ${place}`, `${person.user.firstName} ${person.user.lastName}`]);
    },
  },

  pages: { '/outside/contest-terms': ({ params }) => standIn('Terms of the contest', params) },
};
