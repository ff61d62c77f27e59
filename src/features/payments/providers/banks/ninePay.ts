export const ninePayBanks = [
  { code: 'ACB', name: { vi: 'ACB - NH A Chau', en: 'ACB - Asia Commercial Joint Stock Bank' } },
  { code: 'AGRIBANK', name: { vi: 'AGRIBANK - NH Nong Nghiep va PTNT VN', en: 'AGRIBANK - Vietnam Bank' } },
  {
    code: 'BIDV',
    name: {
      vi: 'BIDV - NH Dau Tu va Phat Trien VN',
      en: 'BIDV - Bank for Investment and Development of Vietnam',
    },
  },
  {
    code: 'DONGABANK',
    name: { vi: 'DONGA BANK - NH Dong A', en: 'DONGA BANK - Dong A Commercial Joint Stock Bank' },
  },
  {
    code: 'EXIMBANK',
    name: {
      vi: 'EXIMBANK - NH Xuat Nhap Khau',
      en: 'EXIMBANK - Vietnam Export Import Commercial Joint - Stock Bank',
    },
  },
  {
    code: 'HDBANK',
    name: { vi: 'HDBANK - NH Phat Trien Tp HCM', en: 'HDBANK - Ho Chi Minh City Development Bank' },
  },
  {
    code: 'MBBANK',
    name: { vi: 'MBBANK - NH Quan Doi', en: 'MBBANK - Military Commercial Joint Stock Bank' },
  },
  {
    code: 'MSB',
    name: { vi: 'MSB- NH Hang Hai', en: 'MSB- Vietnam Maritime Joint - Stock Commercial Bank' },
  },
  { code: 'OCB', name: { vi: 'OCB - NH Phuong Dong', en: 'OCB - Orient Commercial Joint Stock Bank' } },
  {
    code: 'SACOMBANK',
    name: {
      vi: 'SACOMBANK - NH Sai gon Thuong Tin',
      en: 'SACOMBANK - Sai Gon Thuong Tin Commercial Joint Stock Bank',
    },
  },
  {
    code: 'SHB',
    name: { vi: 'SHB - NH Sai Gon Ha Noi', en: 'SHB - Saigon - Hanoi Commercial Joint Stock Bank' },
  },
  {
    code: 'TECHCOMBANK',
    name: {
      vi: 'TECHCOMBANK - NH Ky Thuong',
      en: 'TECHCOMBANK - VietNam Technological and Commercial Joint Stock Bank',
    },
  },
  {
    code: 'TPBANK',
    name: { vi: 'TPBANK - NH Tien Phong', en: 'TPBANK - TienPhong Commercial Joint Stock Bank' },
  },
  {
    code: 'VIB',
    name: { vi: 'VIB - NH Quoc Te', en: 'VIB - Vietnam International and Commercial Joint Stock Bank' },
  },
  {
    code: 'VIETCOMBANK',
    name: {
      vi: 'VIETCOMBANK - NH Ngoai Thuong Vietnam',
      en: 'VIETCOMBANK - Bank for Foreign Trade of Vietnam',
    },
  },
  {
    code: 'VIETINBANK',
    name: {
      vi: 'VIETINBANK - NH Cong Thuong VN',
      en: 'VIETINBANK - Vietnam Joint Stock Commercial Bank for Industry and Trade',
    },
  },
  {
    code: 'VPBANK',
    name: { vi: 'VPBANK - NH Viet Nam Thinh Vuong', en: 'VPBANK - Vietnam Prosperity Bank' },
  },
];
