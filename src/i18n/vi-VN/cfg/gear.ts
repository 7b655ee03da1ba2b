/*
 * Vietnamese gear names, packed into comma-separated strings and handed to `gearNames`, which
 * builds the exported table. The outer key groups names by kind of gear, such as 2 for rings and
 * 16 for shields. Inside a group nothing but position identifies a name, so order and count are
 * the data that matter here. No English type is applied to the export, so the shape rests on what
 * the helper accepts and returns.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Each key holds two strings: 8 individually named pieces, then 11 whose endings repeat in the
 * same order under every key, from "cổ ngữ" to "thâm uyên". The fourth entry of the second string
 * is thus "Nhẫn chú văn" under 2 and "Mũ chiến chú văn" under 3, so matching pieces share an
 * epithet. Dropping or inserting a name shifts all later ones in its string, and a comma inside a
 * name would read as two names. Reword an epithet under all ten keys at once, or the pieces stop
 * looking like one set.
 */
export const gear = gearNames({
  1: [
    'Kiếm tân thủ, Đoản đao sắt thuần, Kiếm sắt tinh xảo, Trượng lãng khách, Trượng quang huy, Trượng chiến đấu, Trượng kết tinh, Trượng ma lực',
    'Chiến kiếm cổ ngữ, Chiến kiếm hộ vệ, Chiến kiếm hắc diệu, Chiến chùy chú văn, Chiến chùy hy vọng, Chiến rìu hắc quang, Chiến rìu thánh quang, Trường kiếm linh tê, Trường kiếm vinh quang, Trường kiếm tử quang, Trường kiếm thâm uyên',
  ],
  2: [
    'Nhẫn tân thủ, Nhẫn đồng thuần, Nhẫn tinh xảo, Nhẫn khảm vàng, Nhẫn ma pháp, Nhẫn lam ngọc, Nhẫn ma ngọc, Nhẫn ma văn',
    'Nhẫn cổ ngữ, Nhẫn hộ vệ, Nhẫn hắc diệu, Nhẫn chú văn, Nhẫn hy vọng, Nhẫn hắc quang, Nhẫn thánh quang, Nhẫn linh tê, Nhẫn vinh quang, Nhẫn tử quang, Nhẫn thâm uyên',
  ],
  3: [
    'Mũ tân thủ, Mũ sắt thuần, Mũ tinh xảo, Mũ quyết đấu, Mũ thủ lĩnh, Mũ du hiệp, Mũ ma pháp, Mũ ma văn',
    'Mũ chiến cổ ngữ, Mũ chiến hộ vệ, Mũ chiến hắc diệu, Mũ chiến chú văn, Mũ chiến hy vọng, Mũ chiến hắc quang, Mũ chiến thánh quang, Mũ chiến linh tê, Mũ chiến vinh quang, Mũ chiến tử quang, Mũ chiến thâm uyên',
  ],
  4: [
    'Giáp ngực tân thủ, Giáp ngực sắt thuần, Giáp ngực tinh xảo, Giáp ngực quyết đấu, Giáp ngực thủ lĩnh, Giáp ngực du hiệp, Giáp ngực ma pháp, Giáp ngực ma văn',
    'Giáp chiến cổ ngữ, Giáp chiến hộ vệ, Giáp chiến hắc diệu, Giáp chiến chú văn, Giáp chiến hy vọng, Giáp chiến hắc quang, Giáp chiến thánh quang, Giáp chiến linh tê, Giáp chiến vinh quang, Giáp chiến tử quang, Giáp chiến thâm uyên',
  ],
  11: [
    'Thắt lưng tân thủ, Thắt lưng da thô, Thắt lưng da cứng, Thắt lưng sắt tinh, Thắt lưng bạc, Thắt lưng vàng, Đai lưng phỉ thúy, Thắt lưng quân dụng',
    'Thắt lưng cổ ngữ, Thắt lưng hộ vệ, Thắt lưng hắc diệu, Thắt lưng chú văn, Thắt lưng hy vọng, Thắt lưng hắc quang, Thắt lưng thánh quang, Thắt lưng linh tê, Thắt lưng vinh quang, Thắt lưng tử quang, Thắt lưng thâm uyên',
  ],
  12: [
    'Giày da cũ, Ủng da thô, Ủng hành quân, Ủng chiến sắt tinh, Ủng da nhẹ, Ủng chiến bạc, Ủng chiến vàng, Ủng ngắn du hiệp',
    'Ủng chiến cổ ngữ, Ủng chiến hộ vệ, Ủng chiến hắc diệu, Ủng chiến chú văn, Ủng chiến hy vọng, Ủng chiến hắc quang, Ủng chiến thánh quang, Ủng chiến linh tê, Ủng chiến vinh quang, Ủng chiến tử quang, Ủng chiến thâm uyên',
  ],
  13: [
    'Áo choàng vải thô, Áo choàng chắn gió, Áo choàng da dày, Áo choàng du hiệp, Áo choàng lụa, Áo choàng quý tộc, Áo choàng ám ảnh, Áo choàng chiến đấu',
    'Áo choàng cổ ngữ, Áo choàng hộ vệ, Áo choàng hắc diệu, Áo choàng chú văn, Áo choàng hy vọng, Áo choàng hắc quang, Áo choàng thánh quang, Áo choàng linh tê, Áo choàng vinh quang, Áo choàng tử quang, Áo choàng thâm uyên',
  ],
  14: [
    'Băng tay vải lanh, Băng tay thô, Băng tay da cứng, Băng tay sắt tinh, Băng tay đồng, Băng tay bạc, Băng tay vàng, Băng tay tiêu chuẩn',
    'Băng tay cổ ngữ, Băng tay hộ vệ, Băng tay hắc diệu, Băng tay chú văn, Băng tay hy vọng, Băng tay hắc quang, Băng tay thánh quang, Băng tay linh tê, Băng tay vinh quang, Băng tay tử quang, Băng tay thâm uyên',
  ],
  15: [
    'Găng tay tân thủ, Găng tay da, Găng tay thợ săn, Găng tay thép tinh, Găng tay đấu vật, Găng tay bạc, Găng tay vàng, Găng tay tinh anh',
    'Găng tay cổ ngữ, Găng tay hộ vệ, Găng tay hắc diệu, Găng tay chú văn, Găng tay hy vọng, Găng tay hắc quang, Găng tay thánh quang, Găng tay linh tê, Găng tay vinh quang, Găng tay tử quang, Găng tay thâm uyên',
  ],
  16: [
    'Khiên gỗ cũ, Khiên gỗ tròn, Khiên gỗ cường hóa, Khiên sắt tinh, Khiên lớn đồng, Khiên bạc, Khiên vàng, Khiên gai',
    'Khiên cổ ngữ, Khiên hộ vệ, Khiên hắc diệu, Khiên chú văn, Khiên hy vọng, Khiên hắc quang, Khiên thánh quang, Khiên linh tê, Khiên vinh quang, Khiên tử quang, Khiên thâm uyên',
  ],
});
