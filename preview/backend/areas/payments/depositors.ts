import type { DepositorMethod, FundsTransaction, LocalDepositorInfo, MFileRef, PspParams } from '@/api';
import type { Area, Call } from '../../area';
import type { Person } from '../../people';
import { byId, Refusal } from '../../refusal';

const words = (text: string, mark?: string) => ({ type: 'text', text, marks: mark ? [{ type: mark }] : [] });
const paragraph = (...content: object[]) => ({ type: 'paragraph', content });

const GREETING = {
  type: 'doc',
  content: [
    paragraph(words('Welcome! Please pay '), words('within the hour', 'bold'), words(':')),
    {
      type: 'orderedList',
      content: ['Transfer the exact amount.', 'Attach a photo of the receipt.'].map((step) => ({
        type: 'listItem',
        content: [paragraph(words(step))],
      })),
    },
  ],
};

const depositor = (fullName: string, method: DepositorMethod, rates?: LocalDepositorInfo['rates']) => ({
  fullName,
  rates,
  depositMethods: [method],
  withdrawalMethods: [method],
});

/** `upTo` is the largest amount that the depositor handles, in US dollars. */
const DEPOSITORS: Record<string, LocalDepositorInfo & { upTo: number }> = {
  amara: {
    upTo: 500,
    ...depositor(
      'Amara Okafor',
      {
        name: 'Amara Exchange',
        imageId: 1,
        params: {
          email: 'amara@depositors.example',
          phoneNumber: '+2348021234567',
          banks: [{ name: 'Harbour Bank' }, { name: 'Union Savings' }],
          greetingMessageFormatted: JSON.stringify(GREETING),
        },
      },
      [
        { from: 'NGN', to: 'USD', rate: 0.00064 },
        { from: 'USD', to: 'NGN', rate: 1550 },
      ],
    ),
  },
  tunde: {
    upTo: 50_000,
    ...depositor('Tunde Balogun', {
      name: 'Tunde Pay',
      params: {
        email: 'tunde@depositors.example',
        phoneNumber: '+2348031112233',
        banks: [{ name: 'All banks' }],
        greetingMessagePlainText: 'Write to me before you pay.',
      },
    }),
  },
};

export const depositorsFor = (inUsd: number): PspParams => ({
  names: Object.entries(DEPOSITORS).flatMap(([name, { upTo }]) => (inUsd <= upTo ? [name] : [])),
  nameToInfo: DEPOSITORS,
});

export const depositorOf = (key: unknown): LocalDepositorInfo | undefined => DEPOSITORS[String(key)];

/** The depositor's details for the payment history. */
export function depositorDetails({
  fullName,
  depositMethods,
}: LocalDepositorInfo): Partial<FundsTransaction> {
  const { imageId, params } = depositMethods?.[0] ?? {};
  return {
    depository: { fullName, email: '', phoneNumber: '', banks: [], ...params },
    ldDepositoryImageId: imageId,
  };
}

export const transactionOf = ({ transactions }: Person, id: string | number) => byId(transactions, id);

const proofs = new WeakMap<FundsTransaction, MFileRef>();

export function keepProof(transaction: FundsTransaction, proof: MFileRef) {
  proofs.set(transaction, proof);
  Object.assign(transaction, { canConfirmDepositorPayment: false, hasPaymentConfirmation: true });
}

/** `onProved` is called for each payment whose proof was received. */
export function depositorArea(onProved: (person: Person, transaction: FundsTransaction) => void): Area {
  const create = ({ person, params, body }: Call<'user.ld.payment.confirmation.create'>) => {
    const transaction = transactionOf(person, params.transId);
    if (!transaction.canConfirmDepositorPayment)
      throw new Refusal('NotAllowed', 'This payment takes no proof');
    keepProof(transaction, body);
    onProved(person, transaction);
  };
  const content = ({ person, params }: Call<'user.ld.payment.confirmation.getContent'>) => {
    const proof = proofs.get(transactionOf(person, params.transId));
    if (!proof) throw new Refusal('NotFound', 'This payment has no proof', 404);
    return { type: proof.type, data: Buffer.from(proof.data, 'base64') };
  };
  return {
    handlers: {
      'user.ld.payment.confirmation.canCreate': ({ person, params }) =>
        !!transactionOf(person, params.transId).canConfirmDepositorPayment,
      'user.ld.payment.confirmation.create': create,
      'user.qd.payment.confirmation.create': create,
    },
    resources: {
      'user.ld.payment.confirmation.getContent': content,
      'user.qd.payment.confirmation.getContent': content,
      'user.qd.payment.method.getImage': () => ({
        type: 'image/svg+xml',
        data: `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="140" font-family="sans-serif" fill="#fff">
<rect width="320" height="140" fill="#0c4530"/><text x="24" y="56" font-size="18">Harbour Bank</text>
<text x="24" y="98" font-size="28">0123 456 789</text></svg>`,
      }),
    },
  };
}
