/*
 * Supplies the Vietnamese vocabulary from which `playerNames` builds player names. It consists of
 * ready-made first names, descriptive prefixes, and two lists of word halves that `join` glues
 * into a compound. All lists are plain text with words separated by whitespace, which keeps
 * hundreds of entries readable but means that no entry may contain a space. Only `join` is
 * executable; the rest is data, and the export has whatever type the helper returns.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * Vietnamese writes syllables apart, so multi-syllable entries are run together with a capital at
 * each syllable: "quyến rũ" becomes `QuyếnRũ`. Writing it with a space would turn it into two
 * unrelated entries. The backtick strings also contain line breaks and indentation, and begin and
 * end with whitespace, so row layout carries no meaning and words can be added on any row. The
 * lists are not sets: `SốngĐộng` and `ĐồSộ` each occur twice in `prefixes`. In `halves` the order
 * of the two lists matters, since the first feeds `first` and the second feeds `second` in `join`.
 */
export const name = playerNames({
  names: `
    Ivan Mila Natasha Karina Kira Sasha Anya Larry Tamara Luka
    Ryan Nikita Maxim Philip Selina Dia Nikolai Natalia Tatyana Zoya
    Milena Darwin Juliana Tanya Nadine Margarita Katerina Sonya Anisha Daryl
    Katya Violeta Marlon James Fidel Anya Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    QuyếnRũ SạchSẽ KhẩnCấp ThânMến MuộnMàng HoànHảo BậnRộn TấtBật QuanTrọng ẤmÁp
    LưỡngLự ĐủTài TinhThông LênhĐênh CóTuổi NhanhNhẹn ThoángĐãng LanhLợi SốngĐộng XaCách
    HổPhách DồiDào KhoáiChí CổXưa GiậnDữ KhéoLéo HuyềnBí NồngNhiệt KhôCằn VũTrang
    TàiHoa XámTro TinhTú TinhTế KhắcKhổ HamHọc TỉnhThức TỉnhTáo KínhNể XanhBiếc
    ĐộcÁc DịuMát GaiGóc RụtRè CơBản TảTơi TươiRói RâuRậm BạiTrận MêHoặc
    HiềnLành Cong CuồngChiến CayĐắng RựcCháy ẢmĐạm ĐượcPhù VôTư XanhLam PhétLác
    Cùn ỒnÀo TáoBạo XinhXắn MọtSách VôBiên TếtBím HấpTấp DũngCảm LựcLưỡng
    TrơTráo LộngGió NgắnGọn SángSủa XuấtSắc MauLẹ LởmChởm GiònTan RộngRãi RạnVỡ
    ĐồngThau TrầmTư CộcLốc SôiNổi NổiBật ĐôCon BốcLửa RậmRạp ĐiềmTĩnh BộcTrực
    KhônNgoan CẩnThận VôLo BấtCẩn ChuĐáo XuềXòa PhóngKhoáng NgangTàng ThiênGiới ChắcChắn
    TrongTrắng LắmLời LáuLỉnh VuiVẻ HớnHở ThủLĩnh LạnhLẽo HàoHiệp ĐượcChọn KinhNiên
    LượnVòng LịchSự TrongVắt ThôngMinh KhoácÁo NhiềuMây VụngVề DuyênHải LạnhGiá KhổngLồ
    ƯaNhìn HàiHước BìnhDị TrọnVẹn ĐiềmĐạm NgượcĐời MátMẻ ĐồngĐỏ ThânThiết VũTrụ
    NhãNhặn BíMật ẤmCúng MưuMẹo CáuKỉnh CótKét SángTạo BòTrườn ĐỏThẫm GiònRụm
    QuanhCo ĐộiVương KhóHiểu PhaLê CóHọc XảoQuyệt TòMò XoănTít BịNguyền CụtLủn
    DễThương ThanhTú ẨmƯớt KhiêuVũ BảnhBao LiềuLĩnh TămTối YêuDấu BảnhTrai GanDạ
    ChoángVáng ChóiLọi ChếtChóc BấtTử TửTế SâuThẳm ThạoNghề TháchThức MỏngManh KínĐáo
    ĐậmĐặc SaMạc QuỷQuyệt TậnTâm SùngĐạo ĐẫmSương KhácBiệt MờẢo CầnCù ThảmKhốc
    TếNhị XaXôi ThầnThánh ChóngMặt KiênTrì TậnSố GấpĐôi KhắcNghiệt ỦRũ XámXịt
    KịchTính ĐángSợ KhiếpĐảm MơMộng UÁm TrôiDạt BuồnNgủ KhôKhan TẻNhạt ChạngVạng
    BụiBặm TậnTụy NăngĐộng HáoHức SớmSủa ThànhKhẩn ChânChất PhươngĐông DễDàng MunĐen
    LậpDị RờnRợn TiềnBối NgọcLục ThanhLịch PhấnKhởi QuáiDị TinhAnh KhóNắm TiênTộc
    LỗiLạc TrốngRỗng BỏBùa VôTận SửThi NgangHàng LangThang VĩnhHằng ThanhThoát ĐềuĐặn
    TàÁc ChínhXác CaoQuý LưuĐày ChuyênGia CựcĐộ LừngDanh PhaiMàu YếuỚt CôngBằng
    TrungThành SaNgã NứcTiếng NổiTiếng CầuKỳ XaVời ĐịnhMệnh BấtKhuất DễSợ HiếuThắng
    HoangDã NhiệtThành LễHội YêuTinh ThấtThường MaMãnh DữTợn NảyLửa CuốiCùng TinhXảo
    VữngChắc ĐầuTiên CườngTráng BừngCháy LòeLoẹt ThoănThoắt BốcĐồng RựcHoa XùXì BiếtBay
    TậpTrung YêuThương KhờKhạo LãngQuên TrangTrọng CôQuạnh ThẳngThắn HồLy DễVỡ ThậtThà
    CuốngCuồng TànNhang TựDo TươiMới ThânThiện GiáBuốt LonTon PhủSương ĐóngBăng TiếtKiệm
    ĐầyẮp VuiNhộn ĐiênTiết LôngLá LénLút KỹTính TươngLai HàoHoa HốcHác HàoPhóng
    HồnHậu DịuDàng ĐíchThực GhêRợn MaQuái ToLớn ChơiVơi ThiênPhú MạVàng MừngRỡ
    NhưGương LấpLánh DẻoMiệng ToànCầu UUẩn VinhQuang BóngLoáng SángRực RầuRĩ VàngKim
    TốtBụng DuyênDáng NhânTừ HoànhTráng BiếtƠn NghiêmNghị XámBạc VĩĐại ThamLam XanhLục
    DữDằn GanLì LơMơ CộcCằn CauCó DèDặt NgâyThơ GióGiật PhờPhạc LinhThiêng
    KhôiNgô TiệnTay HạnhPhúc DẻoDai VôHại GayGắt VộiVàng KiêuKỳ MaÁm MùMịt
    KhôngĐầu KhỏeMạnh NồngHậu ThiênĐường NặngNề LơĐễnh HayGiúp AnhHùng ẨnGiấu CaoVợi
    ThánhThiện MộcMạc TrungThực VinhDự TrùmMũ HyVọng CóSừng ThùĐịch NóngBỏng GàoThét
    ĐồSộ KhiêmNhường NgânNga ĐóiBụng BịSăn ThìThầm KhànGiọng BăngGiá LýTưởng NhànRỗi
    LẫyLừng TrườngSinh TinhQuái BẩmSinh KhétTiếng ĐịaNgục VôHạn ĐenMực NộiTâm VôTội
    CảmHứng ChămChú GanGóc SángDạ VôHình SắtĐá NgàVoi CẩmThạch MệtMỏi RăngCưa
    YêuĐời GhenTị ĐùaCợt VuiTươi TếuTáo HânHoan HoanHỉ ChínhTrực SắcSảo TốtLành
    ĐồngTâm VươngGiả HiệpSĩ ThấuHiểu QuenThuộc CaoKều ToĐùng SauCùng TrễHẹn TươiCười
    XaHoa ĐúngLuật VôPháp LườiBiếng RợpLá ThonGọn UyênBác HuyềnThoại ChíMạng MềmMại
    NhỏBé HoạtBát SốngSót ChótVót CôĐộc LẻLoi CôĐơn DàiDòng LỏngLẻo ĐườngBệ
    LạcLối ẦmĨ YêuMến KhiêmTốn TrungNghĩa SángSuốt MayMắn DạQuang NguyệtQuang RìnhRập
    MaThuật TừTính UyNghi VânĐá ĐánhDấu TuyệtVời ĐeoMặtNạ ĐồSộ BậcThầy VôSong
    NhuMì ÊmDịu HămDọa NhânHậu VôTình VuiSướng HùngMạnh ÔnHòa HiếuChiến LưuTâm
    MùSương CơĐộng NhạoBáng KhiêmCung NóngChảy SớmNắng ÁnhTrăng ĐạoĐức UÁm PhàmTrần
    PhủRêu SặcSỡ LấmLem TrầmĐục TốiTăm DuDương ĐămChiêu ThầnBí ThầnThoại CảTin
    VôDanh ChậtHẹp HàngHải GầnGũi GọnGàng LoÂu CõiÂm MớiMẻ DễChịu ThúVị
    LẹLàng QuýTộc ĂnĐêm HuyênNáo DuMục BìnhThường PhươngBắc TọcMạch ĐángKể LưuDanh
    MớiLạ HâmHâm GỗSồi NgoanNgoãn XéoXắt MơHồ KỳQuặc GiàDặn ThuởXưa ĐiềmGở
    DuyNhất MãNão NgọcMắt CởiMở TốiƯu SungTúc NgănNắp GiảnDị HoaMỹ BịBỏRơi
    BênNgoài NgoàiLuật ThẳngTính VẽMàu NhợtNhạt BằngGiấy KiênNhẫn YênBình NgọcTrai ĐộcTôn
    TưLự CayNồng TíTởn NhỏNhắn BóngMa NgoanĐạo PhẳngLặng ĐơnGiản HamChơi DễMến
    MãnNguyện CanTrường ThiVị ĐĩnhĐạc VùngCực LễPhép ĐủngĐỉnh MãnhLiệt QuýGiá ChuẨn
    XinhĐẹp GaiNhọn NguyênSơ ThượngHạng TinhKhôi RiêngTư QuýBáu HoangPhí SâuSắc ĐúngGiờ
    ĐứngĐắn TiênTri TựHào ThậnTrọng ThuầnKhiết TímThan BốiRối CổKính NhanhNhảu YênLặng
    QuáiChiêu MơMàng RạngRỡ RáchRưới CuồngNộ ThầnTốc HiếmCó NôngNổi QuạĐen ĐóiNgấu
    ThôSơ SẵnSàng ThậtSự NổiLoạn LiềuMạng TaoNhã ĐếVương ĐángTin KhôngNgừng HẻoLánh
    TiếngTăm KiênQuyết BồnChồn KínTiếng GiàuCó CứngNhắc ChínMuồi ĐangLên RongRuổi GầmThét
    VạmVỡ LémLỉnh HồngHào ThôRáp TrònTrĩnh QuậyPhá HoàngGia ĐỏĐắn GồGhề CổNgữ
    ThônDã NâuĐỏ QuêMùa HoenGỉ NhẫnTâm ThiêngLiêng Buồn HiềnTriết ThánhNhân MặnMà
    ĐầyCát TỉnhTrí LamNgọc ĐanhĐá LụaLà DãMan SànhSỏi ĐỏRực CóSẹo TảnMát
    NênThơ BíẨn TrầmLặng ChọnLọc AnNhiên NghiêmTúc BóngTối RâmMát BùXù SắcBén
    DốcĐứng SángChói ThấpBé TinhTường ENgại LặngIm TơLụa NgốcNghếch Bạc GiảnĐơn
    ChânThành ĐộcThân NhamHiểm LànhNghề BóngMượt MấtNgủ NgáiNgủ MảnhMai TrơnTru ThonThả
    ChậmRãi LáuCá BéNhỏ NhanhTrí MỉmCười KhóiMờ MượtMà TựMãn GắtGỏng RónRén
    PhủTuyết ẤmÊm BayCao TỉnhRượu HòaĐồng MềmMỏng MặtTrời ĐơnLẻ LongTrọng VữngVàng
    UBuồn CaHát XoaDịu ĐauBuồn PhươngNam LongLanh LưaThưa ĐặcBiệt NhưMa TốcĐộ
    CayXè TuaTủa HăngHái LộngLẫy MaMị KhôngTỳVết LốmĐốm TươiTrẻ NhanhChân ỔnĐịnh
    ĐiềmNhiên KiênĐịnh ÁnhSao ĐầySao GiậtMình BệVệ KiênTrung VữngTay ẨnMình NhưThép
    NghiêmKhắc TĩnhLặng NhẫnNại ThảnNhiên ĐầyĐá BãoTố ChắcNịch NgayNgắn LạLùng LạcBầy
    KhắtKhe ẤnTượng KhỏeKhoắn BướngBỉnh RắnRỏi PhongNhã TinhVi ĐộtNgột SưngSỉa ĐầyNắng
    NắngẤm SiêuPhàm KiềuDiễm MềmDẻo TốiCao ChắcTay GắtNgỏng ThonDài NgọtNgào ThoănThoắt
    RừngRú NgầmHiểu KhéoMồm TàiNăng NóiNhiều CaoLớn ThuầnPhục RốiRắm ChậmTrễ ỐMàu
    CăngThẳng NâuVàng XanhMòng ĐẫmLệ ĐiềuĐộ BềnBỉ NhẹNhàng CăngCứng KhủngKhiếp DễCáu
    CảmKích KhátNước ĐầyGai TườngTận ÂnCần TằnTiện NhưSấm TinhTươm VượtThời KịpThời
    NhútNhát TíHon KhôngMệt TitanLực OiBức CứngCỏi SừngSững BiTráng TĩnhTâm RunRẩy
    KhóLường TươmTất KhảiHoàn ChânThật TínCẩn CảNể ĐángCậy ThậtLòng NhápNhem SongSinh
    VặnVẹo TộtĐỉnh TayKhông BấtBại ChưaSinh XiềngĐứt BấtDiệt KỳDị KhôngSờn TrườngTồn
    BấtAn ĐộcĐáo ĐoànKết VôDanh NgỗNgược VôẢnh ThầmLặng HoangDại LạThường LạcQuan
    NgayThẳng ThànhThị CấpBách HữuÍch TuyệtĐối DuĐãng PhùPhiếm QuảCảm MênhMông CheMạng
    NhungLụa BáoThù XanhRì LãoLuyện RộnRàng ChiếnThắng CảnhGiác TímBiếc ĐứcHạnh SốngĐộng
    ToTiếng DễNổiNóng HáuĂn PhiêuBạt ẤmLòng ĐềPhòng DõiTheo NhưSáp NgangBướng RãRời
    ThànhHôn KỳCục ĐượcĐón PhươngTây NgộNghĩnh ThỏThẻ ToànVẹn XấuXa BaoLa HoangDã
    MưuMô ĐầyGió CóCánh ThắngThế MùaĐông ThôngThái BângKhuâng DíDỏm PhùThủy KỳDiệu
    BằngGỗ RừngXanh TừngTrải XứngĐáng BịThương PhẫnNộ ChuaChát MếnKhách KhaoKhát NhườngNhịn
    TrẻTrung ThanhXuân NgớNgẩn CuồngNhiệt ĐậmĐà
  `,
  halves: [
    'Tro Xương RạngĐông HoàngHôn ThanHồng Sương Ma Vàng Sắt Trăng Đêm Sồi CổNgữ Trời Sao Thép Bão Nắng Gai Sói',
    `
      Sinh Buộc Nuôi Khoác Thề Rách Sờn Hôn Chạm Dấu
      Mắt Tay Tim Chân Giọng Cánh Vuốt Nanh Bờm Miện
      Choàng MặtNạ Mạng Kiếm Sáng Sẹo Phúc Nguyền Rèn Đúc
      Dệt Gọi Chọn Dạy HiềnTriết
    `,
  ],
  // The halves are joined in reverse because a Vietnamese modifier follows the word it describes.
  // With `Sương` (mist) from the first list and `Mắt` (eye) from the second, the result is
  // `MắtSương`, "misty eyes"; `first + second` would give `SươngMắt`, which reads wrongly. No
  // separator is added, so the capital that starts each half is what keeps the parts legible. The
  // lists hold 20 and 35 words, giving 700 possible pairs, and each new word in the first list
  // adds 35 more.
  join: (first, second) => second + first,
});
