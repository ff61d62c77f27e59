import { table } from './table';

// The Nigerian banks and the operators of all countries except Tanzania come from public sources. These lists are
// incomplete, and the provider has not confirmed them.

export const korapayMobileKenya = table(`
safaricom-ke Safaricom
airtel-ke Airtel
`);

export const korapayMobileGhana = table(`
mtn-gh MTN
airtel-gh Airtel
`);

export const korapayMobileCameroon = table(`
mtn-cm MTN
orange-cm Orange
`);

export const korapayMobileIvoryCoast = table(`
mtn-ci MTN
orange-ci Orange
`);

export const korapayMobileTanzania = table(`
vodacom-tz Vodacom
tigo-tz Tigo
airtel-tz Airtel
halopesa-tz Halopesa
`);

export const korapayMobileEgypt = table(`
vodafone-eg Vodafone
orange-eg Orange
`);

export const korapayBanksSouthAfrica = table(`
632005 ABSA
430000 African Bank
462005 Bidvest Bank
250655 FNB
580105 Investec
198765 Nedbank
051001 Standard Bank
678910 TymeBank
`);

export const korapayBanksNigeria = table(`
120001 9 Payment Service Bank
090270 AB Microfinance Bank
070010 Abbey Mortgage Bank
090260 Above Only Microfinance Bank
090197 ABU Microfinance Bank
044 Access Bank Nigeria
063 Access Bank Plc (Diamond)
100052 Access Yello & Beta
090134 Accion Microfinance Bank
090160 Addosser Microfinance Bank
090268 Adeyemi College Staff Microfinance Bank
090292 Afekhafe Microfinance Bank
100028 AG Mortgage Bank
090133 AL-Barakah Microfinance Bank
090277 Al-Hayat Microfinance Bank
090259 Alekun Microfinance Bank
090297 Alert Microfinance Bank
090131 Allworkers Microfinance Bank
090169 Alpha Kapital Microfinance Bank
090394 Amac Microfinance Bank
090180 Amju Unique Microfinance Bank
090143 Apeks Microfinance Bank
090376 Apple Microfinance Bank
090282 Arise Microfinance Bank
090287 AssetMatrix Microfinance Bank
090172 Astrapolaris Microfinance Bank
090264 Auchi Microfinance Bank
090188 Baines Credit Microfinance Bank
090326 Balogun Gambari Microfinance Bank
090316 Bayero Microfinance Bank
090127 BC Kash Microfinance Bank
090336 BIPC Microfinance Bank
090395 Borgu Microfinance Bank
090176 Bosak Microfinance Bank
090148 Bowen Microfinance Bank
070015 Brent Mortgage Bank
090293 Brethren Microfinance Bank
090393 Bridgeway Microfinance Bank
090308 Brightway Microfinance Bank
090406 Business Support Microfinance Bank
090360 CashConnect Microfinance Bank
090154 CEMCS Microfinance Bank
090141 Chikum Microfinance Bank
023 Citibank
090374 Coastline Microfinance Bank
090130 Consumer Microfinance Bank
100032 Contec Global Infotech Limited (NowNow)
070021 Coop Mortgage Bank
090365 Corestep Microfinance Bank
090159 Credit Afrique Microfinance Bank
090391 Davodani Microfinance Bank
090167 Daylight Microfinance Bank
090156 e-Barcs Microfinance Bank
090294 Eagle Flight Microfinance Bank
050 Ecobank
090310 EdFin Microfinance Bank
090389 EK-Reliable Microfinance Bank
090273 Emeralds Microfinance Bank
090189 Esan Microfinance Bank
090166 Eso-E Microfinance Bank
090304 Evangel Microfinance Bank
090332 Evergreen Microfinance Bank
090328 Eyowo
090179 FAST Microfinance Bank
090290 FCT Microfinance Bank
090398 Federal Polytechnic Nekede Microfinance Bank
090318 Federal University Dutse Microfinance Bank
090298 FedPoly Nasarawa Microfinance Bank
090153 FFS Microfinance Bank
070 Fidelity Bank
090126 Fidfund Microfinance Bank
090366 Firmus Microfinance Bank
011 First Bank of Nigeria
214 First City Monument Bank
070014 First Generation Mortgage Bank
090285 First Option Microfinance Bank
090164 First Royal Microfinance Bank
090145 Fullrange Microfinance Bank
090158 Futo Microfinance Bank
090168 Gashua Microfinance Bank
090186 Girei Microfinance Bank
090278 Glory Microfinance Bank
090408 GMB Microfinance Bank
090122 Gowans Microfinance Bank
090178 GreenBank Microfinance Bank
090269 Greenville Microfinance Bank
090195 Grooming Microfinance Bank
058 GTBank Plc
090385 GTI Microfinance Bank
090147 Hackman Microfinance Bank
070017 Haggai Mortgage Bank Limited
090363 Headway Microfinance Bank
030 Heritage Bank
120002 HopePSB
090324 Ikenne Microfinance Bank
090370 Ilisan Microfinance Bank
090258 Imo State Microfinance Bank
090157 Infinity Microfinance Bank
070016 Infinity Trust Mortgage Bank
100029 Innovectives Kesh
090386 Interland Microfinance Bank
090149 IRL Microfinance Bank
090377 Isaleoyo Microfinance Bank
301 Jaiz Bank
090320 KadPoly Microfinance Bank
090191 KCMB Microfinance Bank
082 Keystone Bank
090299 Kontagora Microfinance Bank
50211 Kuda Micro-finance Bank
070012 Lagos Building Investment Company
090177 Lapo Microfinance Bank
090271 Lavender Microfinance Bank
090372 Legend Microfinance Bank
090265 Lovonus Microfinance Bank
100035 M36
090323 Mainland Microfinance Bank
090171 Mainstreet Microfinance Bank
090174 Malachy Microfinance Bank
090383 Manny Microfinance Bank
090321 MayFair Microfinance Bank
070019 MayFresh Mortgage Bank
090280 Megapraise Microfinance Bank
090192 Midland Microfinance Bank
50304 Mint-Finex Micro-finance Bank
090362 Molusi Microfinance Bank
090129 Money Trust Microfinance Bank
090405 Moniepoint Microfinance Bank
090190 Mutual Benefits Microfinance Bank
090151 Mutual Trust Microfinance Bank
090152 Nagarta Microfinance Bank
090128 Ndiorah Microfinance Bank
090329 Neptune Microfinance Bank
090205 New Dawn Microfinance Bank
090378 New Golden Pastures Microfinance Bank
090263 Nigerian Navy Microfinance Bank Limited
999999 NIP Virtual Bank
090194 NIRSAL Microfinance Bank
090283 Nnew Women Microfinance Bank
090364 Nuture Microfinance Bank
090399 Nwannegadi Microfinance Bank
090333 Oche Microfinance Bank
090161 Okpoga Microfinance Bank
090272 Olabisi Onabanjo University Microfinance Bank
090295 Omiye Microfinance Bank
107 Optimus Bank Limited
090396 Oscotech Microfinance Bank
100033 PALMPAY
090317 PatrickGold Microfinance Bank
090137 PecanTrust Microfinance Bank
090196 Pennywise Microfinance Bank
090165 Petra Microfinance Bank
090289 Pillar Microfinance Bank
070013 Platinum Mortgage Bank
076 Polaris Bank
090296 Polyunwana Microfinance Bank
105 PremiumTrust Bank
090274 Prestige Microfinance Bank
50739 Prospa Capital Microfinance Bank
101 Providus Bank
090303 Purplemoney Microfinance Bank
090261 Quickfund Microfinance Bank
070011 Refuge Mortgage Bank
090125 Regent Microfinance Bank
090173 Reliance Microfinance Bank
090198 RenMoney Microfinance Bank
090322 Rephidim Microfinance Bank
090132 Richway Microfinance Bank
090138 Royal Exchange Microfinance Bank
090286 Safe Haven Microfinance Bank
090140 Sagamu Microfinance Bank
090369 Seedvest Microfinance Bank
090401 Shepherd Trust Microfinance Bank
106 Signature Bank Ltd
090325 Sparkle
221 Stanbic IBTC Bank
068 Standard Chartered Bank
090162 STANFORD MFB
090262 Stellas Microfinance Bank
232 Sterling Bank
090305 Sulspap Microfinance Bank
100 SunTrust Bank
302 TAJ Bank
102 Titan Trust Bank
090146 Trident Microfinance Bank
090327 Trust Microfinance Bank
090276 Trustfund Microfinance Bank
090315 U & C Microfinance Bank
090331 UNAAB Microfinance Bank
090266 Uniben Microfinance Bank
090193 Unical Microfinance Bank
032 Union Bank
033 United Bank for Africa
215 Unity Bank
090251 UNN MFB
090150 Virtue Microfinance Bank
090139 Visa Microfinance Bank
035 Wema Bank
090124 Xslnce Microfinance Bank
090142 Yes Microfinance Bank
090252 Yobe Microfinance Bank
057 Zenith Bank Plc
100034 Zenith Eazy Wallet
939 ZINTERNET - KONGAPAY
`);
