/*
 * Vietnamese names of the campaign areas, keyed by area number, with the English table fixing the
 * shape.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Rừng Sương Mù',
  2: 'Thung Lũng Khô',
  3: 'Đầm Lầy Ánh Trăng',
  4: 'Dãy Núi Dung Nham',
  5: 'Thánh Vực Băng Tinh',
  6: 'Lâu Đài Phế Tích',
  7: 'Tàn Tích Trên Không',
  8: 'Di Tích Tinh Tú',
};
