import { table } from './table';

export const indonesianBanks = table(`
BAG Bank Artha Graha
BBKP Bank Bukopin
BBKPSY Bank Syariah Bukopin
BCA Bank Central Asia
BCW Bank Commonwealth
BDM Bank Danamon
BMG Bank Mega
BMGSY Bank Mega Syariah
BMTK Bank Mestika
BNI Bank Negara Indonesia
BPN Bank Panin
BRI Bank Rakyat Indonesia
BROYAL Bank Royal
BSM Bank Sinarmas
BTPN Bank BTPN
CIMB
KALTENG Bank Kalteng
MDR Bank Mandiri
OCBC
PRMT Bank Permata
UOB Bank UOB
`);

export const vietnameseNumberedBanks = table(`
115 Techcombank
116 Sacombank
117 Vietcombank
118 Asia Commercial Bank
119 DongA Bank
120 Vietin Bank
121 Bank for Investment and Development of Vietnam
122 Eximbank Vietnam
123 Bank Central Asia
124 Bank Negara Indonesia
125 Bank Rakyat Indonesia
126 Mandiri Bank
127 CIMB Niaga
128 Vietnam Prosperity Joint-Stock Commercial Bank
129 Military Commercial Joint Stock Bank
130 Tien Phong Commercial
131 AGRI BANK
132 Lien Viet Post Joint Stock Commercial Bank
133 Saigon – Hanoi Commercial Joint Stock Bank
134 Vietnam Public Joint-stock Commercial Bank
135 SAIGON BANK
136 Southeast Asia Commercial Joint Stock Bank
137 An Binh Commercial Join Stock Bank
138 Bac A Bank
139 Viet Capital Bank
140 Vietnam Maritime Commercial Joint Stock Bank
141 Kien Long Commercial Joint Stock Bank
142 Nam A Commercial Joint Stock Bank
143 National Citizen Commercial Joint Stock Bank
144 HD Bank
145 Orient Commercial Joint Stock Bank
146 Vietnam International Commercial Joint Stock Bank
147 Sai Gon Joint Stock Commercial Bank
148 Saigon Bank for Industry and Trade
149 VietABank
150 BAOVIET Bank
151 Vietnam Thuong Tin Commercial Joint Stock Bank
152 Petrolimex Group Commercial Joint Stock Bank
157 Ocean Bank
158 GP Bank
`);

export const vietnameseOnlineBanks = table(`
VCB Vietcombank
VTB Vietinbank
ACB Asia Commercial Bank
EXIM Eximbank
SCM Sacombank
TCB Techcombank
DAB DongA Bank
BIDV BIDV Bank
VBARD Agribank
`);

const indonesian = (...codes: string[]) => indonesianBanks.filter(({ code }) => codes.includes(code));

export const depositBanks = {
  OfaPayIndonesiaOB: indonesian('BCA', 'BNI'),
  OfaPayIndonesiaVA: indonesian('BCA', 'BDM', 'BNI', 'BRI', 'CIMB', 'MDR', 'PRMT'),
};
