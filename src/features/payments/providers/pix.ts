import { type Captions, captions, inFormat, type Rule } from './fields';

/** The tax number of a Brazilian person, without dots and dash. */
export const cpf = inFormat(/^\d{11}$/, 'XXXXXXXXXXX');

/** The tax number of a Brazilian person or company. */
export const taxNumber = inFormat(/^\d{11}(\d{3})?$/, 'XXXXXXXXXXX(XXX)');

interface PixKey {
  captions: Captions;
  rules?: Rule[];
  isTaxNumber?: boolean;
}

/** The types of keys that can identify a Pix account. */
export const PIX_KEYS: Partial<Record<string, PixKey>> = {
  CPF: { captions: captions('cpfNumber'), rules: [cpf], isTaxNumber: true },
  CNPJ: {
    captions: captions('cnpjNumber'),
    rules: [inFormat(/^\d{14}$/, 'XXXXXXXXXXXXXX')],
    isTaxNumber: true,
  },
  PHONE: { captions: captions('phone_number'), rules: [inFormat(/^\+55\d{10,11}$/, '+55XXXXXXXXXX(X)')] },
  EMAIL: { captions: captions('ebanx.email') },
  EVP: { captions: captions('smilepayz.evp') },
};
