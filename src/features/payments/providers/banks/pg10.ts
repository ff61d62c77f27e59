import { table } from './table';

export const processorBankCodes = table(`
PK002 ABHI FINANCE SERVICES LIMITED
PK003 AFT
PK004 AFT IBFT
PK005 Advans
PK006 Al Meezan Investment Management Limited
PK007 AlHabib
PK008 Albarka
PK009 Alfalah
PK010 Allied
PK011 Apna
PK012 Askari
PK013 BOK
PK014 BYKEA
PK015 BankIslami
PK016 Burj
PK017 Central Directorate of National Savings
PK018 Central Directorate of National Savings (CDNS)
PK019 Central Directorate of National Savings (CDNS) – 1IBFT IMD Addition
PK020 Citi
PK021 DubaiIslamic
PK022 EZ wage
PK023 EasyPaisa
PK024 FINCA
PK025 FINJA
PK026 FWBL
PK027 Faysal
PK028 First Microfinance Bank
PK029 HBL
PK030 HBL ASSET MANAGEMENT
PK031 Habib Metro Bank – Bulk 1IBFT
PK032 HabibMetro
PK033 Humrah Financial Services
PK034 ICBC
PK035 JS
PK036 KASB
PK037 KBL
PK038 KEENU
PK039 KEENU Bank
PK040 KEENU – IMD and 1IBFT Screen Addition
PK041 Keenu1
PK042 MCB
PK043 MCB-Arif Habib
PK044 MIB
PK045 Meezan
PK046 MobilinkBank Pakistan
PK047 NAYAPAY
PK048 NBP
PK049 NBP Fund Management Limited
PK050 NBP1
PK051 NIB
PK052 NRSP
PK053 National Bank
PK054 Numbers Private Limited
PK055 PayMax
PK056 PayMax1
PK057 PunjabBank
PK058 SADAPAY
PK059 SCB
PK060 SEEDCREED Financial Services Limited
PK061 SIMPAISA
PK062 SIND
PK063 Samba
PK064 Silk
PK065 SindhBank
PK066 Soneri
PK067 Summit
PK068 TAG
PK069 TezPAy
PK070 UBL
PK071 UPaisa
PK072 Waseela
PK073 Waseela bank
PK074 ZTBL1
PK075 Zarai Taraqiati Bank
`);
