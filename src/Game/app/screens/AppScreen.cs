/*
 * Keeps the table of screens and answers which area, header and scene belong to each one. A
 * ScreenType member carries its three facts in an attribute; reflection reads those attributes
 * once, when the class is initialised, into the array Screens, where a member's numeric value is
 * its index. Lookups from a ScreenType index that array directly, while lookups from a numeric id
 * first search it through GetScreen. The area isn't stored anywhere: it is worked out from the low
 * bits of the id. An id that matches nothing leads to Free rather than to an error.
 */
using System.Reflection;
using SceneType = K7.Game.AppSceneType.SceneType;

namespace K7.Game;

/// <summary>
/// Every place that the player can be: <see cref="ScreenType"/> tells the header and the scene of each. Links in pages and
/// banners lead there by its id, a number of its own further down.
/// </summary>
public static class AppScreen
{
    /// <summary>
    /// Holds one entry per ScreenType member, in order of value. It must stay above ScreenIds and
    /// SceneHeaders, because static initialisers run in textual order and those two read it. The
    /// null-forgiving marks hide a missing attribute here: a member without one would put null in
    /// the array, and the initialiser of ScreenIds would then throw, making the whole class
    /// unusable.
    /// </summary>
    private static readonly ScreenAttribute[] Screens =
        [.. Enum.GetNames<ScreenType>().Select(name => typeof(ScreenType).GetField(name)!.GetCustomAttribute<ScreenAttribute>()!)];

    /// <summary>The parts of the game. A screen id's low 10 bits hold the area's value plus 1.</summary>
    public enum AreaType
    {
        /// <summary>
        /// Values run from 0 without gaps, because GetArea subtracts 1 from the number in the id
        /// and casts the result. Putting a member in the middle would shift the later ones away
        /// from their AreaId constants and from the ids built on them.
        /// </summary>
        None,
        /// <summary>
        /// Also the answer of GetArea for an id whose area number is outside 1 to 13.
        /// </summary>
        Free,
        DownloadShort,
        DownloadLong,
        Title,
        Mypage,
        Story,
        Acting,
        Member,
        Scout,
        /// <summary>
        /// No screen id below carries this area's number, 11. The friend screens belong to Mypage,
        /// so GetArea gives Mypage for them.
        /// </summary>
        Friend,
        Arbeit,
        /// <summary>
        /// The last area, value 12, so 13 in an id. GetArea has that 13 written out as its upper
        /// limit, so an area added after this one needs the limit raised too.
        /// </summary>
        Menu,
    }

    /// <summary>The header that the persistent menu shows over a screen.</summary>
    public enum HeaderType
    {
        /// <summary>
        /// What GetHeader gives for an unknown id as well, since the id falls back to Free and Free
        /// has this header.
        /// </summary>
        None,
        Mypage,
        Footer,
        Jewel,
        Ticket_Tension,
        Jewel_Tension,
        Coin,
    }

    /// <summary>
    /// Members must keep their default values, 0, 1, 2 and so on, since each value is used as an
    /// index into Screens and each index is cast back to a member. An explicit value that leaves a
    /// gap would make lookups read the wrong entry or run past the end. Inserting a member
    /// renumbers those after it but leaves their ids alone, so the id is the steadier thing to
    /// store or link to.
    /// </summary>
    public enum ScreenType
    {
        [Screen(ScreenId_None_Top, HeaderType.None, SceneType.None)] None_Top,
        [Screen(ScreenId_None_Debug, HeaderType.None, SceneType.None)] None_Debug,
        /// <summary>
        /// The fallback of GetScreen. With no header and no scene, a caller that follows an unknown
        /// id ends up with SceneType.None, for which AppSceneType.HasClass is false.
        /// </summary>
        [Screen(ScreenId_Free, HeaderType.None, SceneType.None)] Free,
        [Screen(ScreenId_DownloadShort_Top, HeaderType.None, SceneType.DownloadShortTop)] DownloadShort_Top,
        [Screen(ScreenId_DownloadShort_Wait, HeaderType.None, SceneType.DownloadShortWait)] DownloadShort_Wait,
        [Screen(ScreenId_DownloadLong, HeaderType.None, SceneType.DownloadLong)] DownloadLong,
        [Screen(ScreenId_DownloadLong_All, HeaderType.None, SceneType.DownloadLongAll)] DownloadLong_All,
        [Screen(ScreenId_Title_Top, HeaderType.None, SceneType.Title)] Title_Top,
        [Screen(ScreenId_Title_Migration, HeaderType.None, SceneType.Title)] Title_Migration,
        [Screen(ScreenId_Title_CacheClear, HeaderType.None, SceneType.Title)] Title_CacheClear,
        [Screen(ScreenId_Title_Twitter, HeaderType.None, SceneType.Title)] Title_Twitter,
        [Screen(ScreenId_Title_Support, HeaderType.None, SceneType.Title)] Title_Support,
        [Screen(ScreenId_Title_Movie_Top, HeaderType.None, SceneType.Title)] Title_Movie_Top,
        /// <summary>
        /// Movie is what the table says, but GetScene replaces it at the time of the call, so read
        /// the scene through GetScene and not from the attribute.
        /// </summary>
        [Screen(ScreenId_Title_Movie_Game, HeaderType.None, SceneType.Movie)] Title_Movie_Game,
        [Screen(ScreenId_Title_LoginBonus, HeaderType.None, SceneType.LoginBonus)] Title_LoginBonus,
        [Screen(ScreenId_Mypage_Top, HeaderType.Mypage, SceneType.Mypage)] Mypage_Top,
        /// <summary>
        /// The five friend screens share one scene, so the scene alone doesn't tell which of them
        /// is wanted; the ScreenType has to travel along with it.
        /// </summary>
        [Screen(ScreenId_Mypage_Friend_List, HeaderType.Footer, SceneType.Friend)] Mypage_Friend_List,
        [Screen(ScreenId_Mypage_Friend_Search, HeaderType.Footer, SceneType.Friend)] Mypage_Friend_Search,
        [Screen(ScreenId_Mypage_Friend_Request, HeaderType.Footer, SceneType.Friend)] Mypage_Friend_Request,
        [Screen(ScreenId_Mypage_Friend_Approval, HeaderType.Footer, SceneType.Friend)] Mypage_Friend_Approval,
        [Screen(ScreenId_Mypage_Friend_Chat, HeaderType.Footer, SceneType.Friend)] Mypage_Friend_Chat,
        [Screen(ScreenId_Mypage_Mission_Daily, HeaderType.Footer, SceneType.Challenge)] Mypage_Mission_Daily,
        [Screen(ScreenId_Mypage_Mission_Weekly, HeaderType.Footer, SceneType.Challenge)] Mypage_Mission_Weekly,
        [Screen(ScreenId_Mypage_Mission_Event, HeaderType.Footer, SceneType.Challenge)] Mypage_Mission_Event,
        /// <summary>
        /// Unlike the other three mission screens, this one has a scene of its own.
        /// </summary>
        [Screen(ScreenId_Mypage_Mission_Rookie, HeaderType.Footer, SceneType.ChallengeRookie)] Mypage_Mission_Rookie,
        [Screen(ScreenId_Mypage_Pressent_List, HeaderType.Footer, SceneType.Present)] Mypage_Pressent_List,
        [Screen(ScreenId_Mypage_Pressent_History, HeaderType.Footer, SceneType.Present)] Mypage_Pressent_History,
        [Screen(ScreenId_Mypage_EventTop, HeaderType.Mypage, SceneType.EventTop)] Mypage_EventTop,
        /// <summary>
        /// ClassNameOf maps this scene to AppSceneEventTop, the same class as for Mypage_EventTop.
        /// The two stay apart by scene value and by header, Jewel here and Mypage there.
        /// </summary>
        [Screen(ScreenId_Mypage_EventTopCamp, HeaderType.Jewel, SceneType.EventTopCamp)] Mypage_EventTopCamp,
        [Screen(ScreenId_Mypage_EventRanking, HeaderType.Footer, SceneType.EventRanking)] Mypage_EventRanking,
        [Screen(ScreenId_Mypage_EventGacha, HeaderType.Footer, SceneType.EventGacha)] Mypage_EventGacha,
        [Screen(ScreenId_Mypage_EventVoteChrSelect, HeaderType.Footer, SceneType.EventVoteChrSelect)] Mypage_EventVoteChrSelect,
        [Screen(ScreenId_Mypage_EventVoteChrMain, HeaderType.Footer, SceneType.EventVoteChrMain)] Mypage_EventVoteChrMain,
        /// <summary>
        /// Has the same id as Mypage_EventAnnivTapeExchange. GetScreen stops at the first match, so
        /// 113670 gives this member and the scene Mypage; the other is reached by its ScreenType.
        /// Swapping the order of the two would change where a link with that id leads.
        /// </summary>
        [Screen(ScreenId_Mypage_Tapjoy, HeaderType.Footer, SceneType.Mypage)] Mypage_Tapjoy,
        [Screen(ScreenId_Mypage_RevivalEventSelect, HeaderType.Footer, SceneType.RevivalEventSelect)] Mypage_RevivalEventSelect,
        [Screen(ScreenId_Mypage_EventAnnivTapeExchange, HeaderType.Footer, SceneType.EventAnnivTapeExchange)]
        Mypage_EventAnnivTapeExchange,
        [Screen(ScreenId_Mypage_EventAnnivUnitSel, HeaderType.Footer, SceneType.EventAnnivUnitSel)] Mypage_EventAnnivUnitSel,
        /// <summary>
        /// Its scene isn't in AppSceneType.EventScene, so IsEventScene is false here, while it is
        /// true for the unit selection just before it.
        /// </summary>
        [Screen(ScreenId_Mypage_EventAnnivMain, HeaderType.None, SceneType.EventAnnivMain)] Mypage_EventAnnivMain,
        [Screen(ScreenId_Story_Main_Top, HeaderType.Footer, SceneType.Story)] Story_Main_Top,
        [Screen(ScreenId_Story_Main_Story, HeaderType.Footer, SceneType.Story)] Story_Main_Story,
        [Screen(ScreenId_Story_BackStage_Top, HeaderType.Footer, SceneType.Story)] Story_BackStage_Top,
        [Screen(ScreenId_Story_BackStage_Story, HeaderType.Footer, SceneType.Story)] Story_BackStage_Story,
        [Screen(ScreenId_Story_Mini_Top, HeaderType.Footer, SceneType.Story)] Story_Mini_Top,
        [Screen(ScreenId_Story_Mini_Story, HeaderType.Footer, SceneType.Story)] Story_Mini_Story,
        [Screen(ScreenId_Story_CrossBackStage, HeaderType.Footer, SceneType.Story)] Story_CrossBackStage,
        [Screen(ScreenId_Story_Event_Top, HeaderType.Footer, SceneType.Story)] Story_Event_Top,
        [Screen(ScreenId_Story_Event_Story, HeaderType.Footer, SceneType.Story)] Story_Event_Story,
        [Screen(ScreenId_Story_Game, HeaderType.None, SceneType.StoryMain)] Story_Game,
        [Screen(ScreenId_Story_Game_Load, HeaderType.None, SceneType.StoryMainLoad)] Story_Game_Load,
        /// <summary>
        /// Already a Movie scene, unlike Title_Movie_Top and Menu_Movie_Top, which stay in the
        /// scenes Title and Menu. GetScene therefore may swap the scene for this screen too.
        /// </summary>
        [Screen(ScreenId_Story_Movie_Top, HeaderType.None, SceneType.Movie)] Story_Movie_Top,
        [Screen(ScreenId_Story_Movie_Game, HeaderType.None, SceneType.Movie)] Story_Movie_Game,
        [Screen(ScreenId_Story_Staffroll, HeaderType.None, SceneType.StaffRoll)] Story_Staffroll,
        [Screen(ScreenId_Acting_Main, HeaderType.Ticket_Tension, SceneType.Acting)] Acting_Main,
        [Screen(ScreenId_Acting_Week, HeaderType.Ticket_Tension, SceneType.Acting)] Acting_Week,
        [Screen(ScreenId_Acting_Event, HeaderType.Ticket_Tension, SceneType.Acting)] Acting_Event,
        /// <summary>
        /// Digest, LessonUnitSel and PerformanceUnitSel form one group in SameHierarchySceneList,
        /// so moving between this screen, Acting_Lesson_Top and Acting_Performance_Top adds no step
        /// to the way back.
        /// </summary>
        [Screen(ScreenId_Acting_Digest_Top, HeaderType.Jewel, SceneType.Digest)] Acting_Digest_Top,
        [Screen(ScreenId_Acting_Digest_Game, HeaderType.None, SceneType.DigestMain)] Acting_Digest_Game,
        [Screen(ScreenId_Acting_Etude_Game, HeaderType.None, SceneType.EtudeMain)] Acting_Etude_Game,
        [Screen(ScreenId_Acting_Outing_Game, HeaderType.None, SceneType.OutingMain)] Acting_Outing_Game,
        [Screen(ScreenId_Acting_Lesson_Top, HeaderType.Jewel_Tension, SceneType.LessonUnitSel)] Acting_Lesson_Top,
        [Screen(ScreenId_Acting_Lesson_Game, HeaderType.None, SceneType.Lesson)] Acting_Lesson_Game,
        /// <summary>
        /// Runs in the same scene as Story_Game, yet its area is Acting, because the area comes
        /// from the id and not from the scene.
        /// </summary>
        [Screen(ScreenId_Acting_Lesson_Story, HeaderType.None, SceneType.StoryMain)] Acting_Lesson_Story,
        [Screen(ScreenId_Acting_Performance_Top, HeaderType.Footer, SceneType.PerformanceUnitSel)] Acting_Performance_Top,
        [Screen(ScreenId_Acting_Performance_Game, HeaderType.None, SceneType.Performance)] Acting_Performance_Game,
        [Screen(ScreenId_Acting_OutingMap, HeaderType.Jewel_Tension, SceneType.OutingMap)] Acting_OutingMap,
        [Screen(ScreenId_Member_Top, HeaderType.Coin, SceneType.Member)] Member_Top,
        [Screen(ScreenId_Member_Unit_Lesson, HeaderType.Footer, SceneType.Member)] Member_Unit_Lesson,
        [Screen(ScreenId_Member_Unit_Digest, HeaderType.Footer, SceneType.Member)] Member_Unit_Digest,
        [Screen(ScreenId_Member_Unit_Battle, HeaderType.Footer, SceneType.Member)] Member_Unit_Battle,
        [Screen(ScreenId_Member_Unit_Fan, HeaderType.Footer, SceneType.Member)] Member_Unit_Fan,
        [Screen(ScreenId_Member_Practice, HeaderType.Footer, SceneType.Member)] Member_Practice,
        [Screen(ScreenId_Member_Evolution, HeaderType.Footer, SceneType.Member)] Member_Evolution,
        [Screen(ScreenId_Member_EvolutionUltimate, HeaderType.Footer, SceneType.Member)] Member_EvolutionUltimate,
        [Screen(ScreenId_Member_Training, HeaderType.Footer, SceneType.Member)] Member_Training,
        [Screen(ScreenId_Member_Leave, HeaderType.Footer, SceneType.Member)] Member_Leave,
        [Screen(ScreenId_Member_MemberList, HeaderType.Footer, SceneType.Member)] Member_MemberList,
        [Screen(ScreenId_Member_Viewer, HeaderType.None, SceneType.MemberConnectCard)] Member_Viewer,
        [Screen(ScreenId_Member_Game, HeaderType.None, SceneType.MemberStaging)] Member_Game,
        [Screen(ScreenId_Member_Storage, HeaderType.Footer, SceneType.Member)] Member_Storage,
        [Screen(ScreenId_Scout_StartDash, HeaderType.Footer, SceneType.Scout)] Scout_StartDash,
        [Screen(ScreenId_Scout_Premium, HeaderType.Footer, SceneType.Scout)] Scout_Premium,
        [Screen(ScreenId_Scout_Event, HeaderType.Footer, SceneType.Scout)] Scout_Event,
        [Screen(ScreenId_Scout_Friend, HeaderType.Footer, SceneType.Scout)] Scout_Friend,
        [Screen(ScreenId_Scout_Continuity, HeaderType.Footer, SceneType.Scout)] Scout_Continuity,
        [Screen(ScreenId_Scout_Choice, HeaderType.Footer, SceneType.Scout)] Scout_Choice,
        [Screen(ScreenId_Scout_Revival, HeaderType.Footer, SceneType.Scout)] Scout_Revival,
        [Screen(ScreenId_Scout_Game, HeaderType.None, SceneType.ScoutMain)] Scout_Game,
        [Screen(ScreenId_Scout_Top, HeaderType.Footer, SceneType.Scout)] Scout_Top,
        /// <summary>
        /// The top screen opens the unit selection scene, and Arbeit_Game below opens the scene
        /// named Arbeit.
        /// </summary>
        [Screen(ScreenId_Arbeit_Top, HeaderType.Footer, SceneType.ArbeitUnitSel)] Arbeit_Top,
        [Screen(ScreenId_Arbeit_Game, HeaderType.None, SceneType.Arbeit)] Arbeit_Game,
        [Screen(ScreenId_Menu_Top, HeaderType.Jewel, SceneType.Menu)] Menu_Top,
        [Screen(ScreenId_Menu_Shop_Top, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_Top,
        [Screen(ScreenId_Menu_Shop_Buy, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_Buy,
        [Screen(ScreenId_Menu_Shop_RecoveryLP, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_RecoveryLP,
        [Screen(ScreenId_Menu_Shop_RecoverySP, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_RecoverySP,
        [Screen(ScreenId_Menu_Shop_Limit, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_Limit,
        [Screen(ScreenId_Menu_Shop_Payment_Get, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_Payment_Get,
        [Screen(ScreenId_Menu_Shop_Payment_Use, HeaderType.Jewel, SceneType.Shop)] Menu_Shop_Payment_Use,
        [Screen(ScreenId_Menu_Profile_User, HeaderType.Jewel, SceneType.MenuProfile)] Menu_Profile_User,
        [Screen(ScreenId_Menu_Profile_State, HeaderType.Jewel, SceneType.MenuProfile)] Menu_Profile_State,
        /// <summary>
        /// ClassNameOf gives AppSceneItemList for this scene, without the Menu part, through its
        /// table of other names. MenuHandover and MenuExchange further down are treated the same
        /// way.
        /// </summary>
        [Screen(ScreenId_Menu_Item_Param, HeaderType.Jewel, SceneType.MenuItemList)] Menu_Item_Param,
        [Screen(ScreenId_Menu_Item_Consume, HeaderType.Jewel, SceneType.MenuItemList)] Menu_Item_Consume,
        [Screen(ScreenId_Menu_Item_Training, HeaderType.Jewel, SceneType.MenuItemList)] Menu_Item_Training,
        [Screen(ScreenId_Menu_Item_Other, HeaderType.Jewel, SceneType.MenuItemList)] Menu_Item_Other,
        [Screen(ScreenId_Menu_Degree, HeaderType.Footer, SceneType.MenuTitleList)] Menu_Degree,
        [Screen(ScreenId_Menu_MemberAlbum, HeaderType.Footer, SceneType.MenuAlbum)] Menu_MemberAlbum,
        [Screen(ScreenId_Menu_IllustAlbum, HeaderType.Footer, SceneType.MenuIllustAlbum)] Menu_IllustAlbum,
        [Screen(ScreenId_Menu_Jukebox, HeaderType.Footer, SceneType.MenuJukebox)] Menu_Jukebox,
        [Screen(ScreenId_Menu_Support_Top, HeaderType.Jewel, SceneType.Menu)] Menu_Support_Top,
        [Screen(ScreenId_Menu_Support_ReadMe, HeaderType.Jewel, SceneType.Menu)] Menu_Support_ReadMe,
        [Screen(ScreenId_Menu_Support_Policy, HeaderType.Jewel, SceneType.Menu)] Menu_Support_Policy,
        [Screen(ScreenId_Menu_Support_Demand, HeaderType.Jewel, SceneType.Menu)] Menu_Support_Demand,
        [Screen(ScreenId_Menu_Support_Contact, HeaderType.Jewel, SceneType.Menu)] Menu_Support_Contact,
        /// <summary>
        /// The three option screens have a header but no scene. GetScene returns None for them, and
        /// AddCompomentScene would log a fatal message and return null if handed that value.
        /// </summary>
        [Screen(ScreenId_Menu_Option_Sound, HeaderType.Jewel, SceneType.None)] Menu_Option_Sound,
        [Screen(ScreenId_Menu_Option_Environment, HeaderType.Jewel, SceneType.None)] Menu_Option_Environment,
        [Screen(ScreenId_Menu_Option_Other, HeaderType.Jewel, SceneType.None)] Menu_Option_Other,
        [Screen(ScreenId_Menu_Help, HeaderType.Jewel, SceneType.Menu)] Menu_Help,
        [Screen(ScreenId_Menu_Migration_Backup, HeaderType.Footer, SceneType.MenuHandover)] Menu_Migration_Backup,
        [Screen(ScreenId_Menu_Migration_Code, HeaderType.Footer, SceneType.MenuHandover)] Menu_Migration_Code,
        [Screen(ScreenId_Menu_CacheClear, HeaderType.Jewel, SceneType.Menu)] Menu_CacheClear,
        /// <summary>
        /// Shows the same scene as Menu_Degree under a different id.
        /// </summary>
        [Screen(ScreenId_Menu_Title, HeaderType.Footer, SceneType.MenuTitleList)] Menu_Title,
        [Screen(ScreenId_Menu_Movie_Top, HeaderType.Footer, SceneType.Menu)] Menu_Movie_Top,
        [Screen(ScreenId_Menu_Movie_Game, HeaderType.None, SceneType.Movie)] Menu_Movie_Game,
        [Screen(ScreenId_Menu_Exchange, HeaderType.Footer, SceneType.MenuExchange)] Menu_Exchange,
        /// <summary>
        /// MenuVoice and MenuExchange stand beside each other in SameHierarchySceneList, so going
        /// between them adds no step to the way back.
        /// </summary>
        [Screen(ScreenId_Menu_Voice_Chara, HeaderType.Footer, SceneType.MenuVoice)] Menu_Voice_Chara,
        [Screen(ScreenId_Menu_Voice_Voice, HeaderType.Footer, SceneType.MenuVoice)] Menu_Voice_Voice,
    }

    /// <summary>
    /// Each of these is the AreaType value plus 1, which keeps 0 from being a valid area number.
    /// They must be changed together with the enum.
    /// </summary>
    public const ulong AreaId_None = 1;
    public const ulong AreaId_Free = 2;
    public const ulong AreaId_DownloadShort = 3;
    public const ulong AreaId_DownloadLong = 4;
    public const ulong AreaId_Title = 5;
    public const ulong AreaId_Mypage = 6;
    public const ulong AreaId_Story = 7;
    public const ulong AreaId_Acting = 8;
    public const ulong AreaId_Member = 9;
    public const ulong AreaId_Scout = 10;
    public const ulong AreaId_Friend = 11;
    public const ulong AreaId_Arbeit = 12;
    public const ulong AreaId_Menu = 13;

    // Bits 0 to 9 hold the area, each further 10 bits a sub-level.

    public const ulong ScreenId_None_Top = 1025;
    /// <summary>
    /// Sub-level 2 of area 1: 2 * 1024 + 1 = 2049. The ids are constants because attribute
    /// arguments must be known at compile time.
    /// </summary>
    public const ulong ScreenId_None_Debug = 2049;
    /// <summary>
    /// The area number alone, with no sub-level, so it equals AreaId_Free.
    /// </summary>
    public const ulong ScreenId_Free = 2;
    public const ulong ScreenId_DownloadShort_Top = 1027;
    public const ulong ScreenId_DownloadShort_Wait = 2051;
    /// <summary>
    /// Also an area number alone. Its neighbour DownloadLong_All is sub-level 1 of the same area: 1
    /// * 1024 + 4 = 1028.
    /// </summary>
    public const ulong ScreenId_DownloadLong = 4;
    public const ulong ScreenId_DownloadLong_All = 1028;
    public const ulong ScreenId_Title_Top = 1029;
    public const ulong ScreenId_Title_Migration = 11269;
    public const ulong ScreenId_Title_CacheClear = 12293;
    public const ulong ScreenId_Title_Twitter = 13317;
    public const ulong ScreenId_Title_Support = 14341;
    public const ulong ScreenId_Title_Movie_Top = 1063941;
    /// <summary>
    /// Three levels: 11 * 1048576 + 15 * 1024 + 5 = 11549701, that is area 5, then 15, then 11.
    /// Title_Movie_Top shares the first two and has 1 as its third.
    /// </summary>
    public const ulong ScreenId_Title_Movie_Game = 11549701;
    public const ulong ScreenId_Title_LoginBonus = 21509;
    public const ulong ScreenId_Mypage_Top = 1030;
    public const ulong ScreenId_Mypage_Friend_List = 1059846;
    public const ulong ScreenId_Mypage_Friend_Search = 2108422;
    public const ulong ScreenId_Mypage_Friend_Request = 3156998;
    public const ulong ScreenId_Mypage_Friend_Approval = 4205574;
    public const ulong ScreenId_Mypage_Friend_Chat = 5254150;
    public const ulong ScreenId_Mypage_Mission_Daily = 1070086;
    public const ulong ScreenId_Mypage_Mission_Weekly = 2118662;
    public const ulong ScreenId_Mypage_Mission_Event = 3167238;
    public const ulong ScreenId_Mypage_Mission_Rookie = 4215814;
    public const ulong ScreenId_Mypage_Pressent_List = 1080326;
    public const ulong ScreenId_Mypage_Pressent_History = 2128902;
    public const ulong ScreenId_Mypage_EventTop = 41990;
    /// <summary>
    /// Sub-level 91, from 91 * 1024 + 6, although it is listed between 41 and 51. The numbers don't
    /// follow the order of the list, so look through the whole area before picking a new one.
    /// </summary>
    public const ulong ScreenId_Mypage_EventTopCamp = 93190;
    public const ulong ScreenId_Mypage_EventRanking = 52230;
    public const ulong ScreenId_Mypage_EventGacha = 62470;
    public const ulong ScreenId_Mypage_EventVoteChrSelect = 72710;
    public const ulong ScreenId_Mypage_EventVoteChrMain = 82950;
    public const ulong ScreenId_Mypage_Tapjoy = 113670;
    public const ulong ScreenId_Mypage_RevivalEventSelect = 103430;
    public const ulong ScreenId_Mypage_EventAnnivTapeExchange = 113670;
    public const ulong ScreenId_Mypage_EventAnnivUnitSel = 123910;
    public const ulong ScreenId_Mypage_EventAnnivMain = 134150;
    public const ulong ScreenId_Story_Main_Top = 1049607;
    public const ulong ScreenId_Story_Main_Story = 2098183;
    public const ulong ScreenId_Story_BackStage_Top = 1050631;
    public const ulong ScreenId_Story_BackStage_Story = 2099207;
    public const ulong ScreenId_Story_Mini_Top = 1051655;
    public const ulong ScreenId_Story_Mini_Story = 2100231;
    public const ulong ScreenId_Story_CrossBackStage = 4103;
    public const ulong ScreenId_Story_Event_Top = 1053703;
    public const ulong ScreenId_Story_Event_Story = 2102279;
    public const ulong ScreenId_Story_Game = 11271;
    /// <summary>
    /// A child of Story_Game: 1 * 1048576 added to 11271. Adding a third level leaves the lower 20
    /// bits as they are in the parent.
    /// </summary>
    public const ulong ScreenId_Story_Game_Load = 1059847;
    public const ulong ScreenId_Story_Movie_Top = 1070087;
    public const ulong ScreenId_Story_Movie_Game = 11555847;
    public const ulong ScreenId_Story_Staffroll = 31751;
    public const ulong ScreenId_Acting_Main = 1032;
    public const ulong ScreenId_Acting_Week = 2056;
    public const ulong ScreenId_Acting_Event = 3080;
    public const ulong ScreenId_Acting_Digest_Top = 1059848;
    public const ulong ScreenId_Acting_Digest_Game = 11545608;
    public const ulong ScreenId_Acting_Etude_Game = 1060872;
    public const ulong ScreenId_Acting_Outing_Game = 1061896;
    public const ulong ScreenId_Acting_Lesson_Top = 1070088;
    public const ulong ScreenId_Acting_Lesson_Game = 11555848;
    public const ulong ScreenId_Acting_Lesson_Story = 22041608;
    public const ulong ScreenId_Acting_Performance_Top = 1080328;
    public const ulong ScreenId_Acting_Performance_Game = 11566088;
    public const ulong ScreenId_Acting_OutingMap = 41992;
    public const ulong ScreenId_Member_Top = 1033;
    /// <summary>
    /// The four unit screens share 11 * 1024 + 9 = 11273 and differ in the third level, which is 1,
    /// 11, 21 and 31.
    /// </summary>
    public const ulong ScreenId_Member_Unit_Lesson = 1059849;
    public const ulong ScreenId_Member_Unit_Digest = 11545609;
    public const ulong ScreenId_Member_Unit_Battle = 22031369;
    public const ulong ScreenId_Member_Unit_Fan = 32517129;
    public const ulong ScreenId_Member_Practice = 21513;
    public const ulong ScreenId_Member_Evolution = 31753;
    public const ulong ScreenId_Member_EvolutionUltimate = 32777;
    public const ulong ScreenId_Member_Training = 41993;
    public const ulong ScreenId_Member_Leave = 52233;
    public const ulong ScreenId_Member_MemberList = 62473;
    public const ulong ScreenId_Member_Viewer = 72713;
    public const ulong ScreenId_Member_Game = 82953;
    public const ulong ScreenId_Member_Storage = 93193;
    public const ulong ScreenId_Scout_StartDash = 1034;
    public const ulong ScreenId_Scout_Premium = 2058;
    public const ulong ScreenId_Scout_Event = 3082;
    public const ulong ScreenId_Scout_Friend = 4106;
    public const ulong ScreenId_Scout_Continuity = 5130;
    public const ulong ScreenId_Scout_Choice = 6154;
    public const ulong ScreenId_Scout_Revival = 7178;
    public const ulong ScreenId_Scout_Game = 11274;
    public const ulong ScreenId_Scout_Top = 21514;
    public const ulong ScreenId_Arbeit_Top = 1036;
    public const ulong ScreenId_Arbeit_Game = 11276;
    public const ulong ScreenId_Menu_Top = 1037;
    public const ulong ScreenId_Menu_Shop_Top = 1059853;
    public const ulong ScreenId_Menu_Shop_Buy = 2108429;
    public const ulong ScreenId_Menu_Shop_RecoveryLP = 3157005;
    public const ulong ScreenId_Menu_Shop_RecoverySP = 4205581;
    public const ulong ScreenId_Menu_Shop_Limit = 5254157;
    /// <summary>
    /// Has a fourth level, counted in steps of 1073741824: area 13, then 11, 11 and 1.
    /// Menu_Shop_Payment_Use has 2 in the last place, which makes 2159029261, more than a signed
    /// 32-bit integer can hold, so keep ids in ulong.
    /// </summary>
    public const ulong ScreenId_Menu_Shop_Payment_Get = 1085287437;
    public const ulong ScreenId_Menu_Shop_Payment_Use = 2159029261;
    public const ulong ScreenId_Menu_Profile_User = 1070093;
    public const ulong ScreenId_Menu_Profile_State = 2118669;
    public const ulong ScreenId_Menu_Item_Param = 1080333;
    public const ulong ScreenId_Menu_Item_Consume = 2128909;
    public const ulong ScreenId_Menu_Item_Training = 3177485;
    public const ulong ScreenId_Menu_Item_Other = 4226061;
    public const ulong ScreenId_Menu_Degree = 41997;
    public const ulong ScreenId_Menu_MemberAlbum = 52237;
    public const ulong ScreenId_Menu_IllustAlbum = 62477;
    public const ulong ScreenId_Menu_Jukebox = 72717;
    public const ulong ScreenId_Menu_Support_Top = 1131533;
    public const ulong ScreenId_Menu_Support_ReadMe = 2180109;
    public const ulong ScreenId_Menu_Support_Policy = 3228685;
    public const ulong ScreenId_Menu_Support_Demand = 4277261;
    public const ulong ScreenId_Menu_Support_Contact = 5325837;
    public const ulong ScreenId_Menu_Option_Sound = 1141773;
    public const ulong ScreenId_Menu_Option_Environment = 11627533;
    public const ulong ScreenId_Menu_Option_Other = 22113293;
    public const ulong ScreenId_Menu_Help = 103437;
    public const ulong ScreenId_Menu_Migration_Backup = 1162253;
    public const ulong ScreenId_Menu_Migration_Code = 2210829;
    public const ulong ScreenId_Menu_CacheClear = 123917;
    public const ulong ScreenId_Menu_Title = 134157;
    public const ulong ScreenId_Menu_Movie_Top = 1192973;
    public const ulong ScreenId_Menu_Movie_Game = 11678733;
    public const ulong ScreenId_Menu_Exchange = 154637;
    public const ulong ScreenId_Menu_Voice_Chara = 1213453;
    public const ulong ScreenId_Menu_Voice_Voice = 11699213;

    /// <summary>
    /// Gives 1 to 13, in the order of AreaType, the same numbers as the AreaId constants.
    /// </summary>
    public static IReadOnlyList<ulong> AreaIds { get; } = [.. Enum.GetValues<AreaType>().Select(area => (ulong)area + 1)];

    /// <summary>
    /// In the order of ScreenType, so the position is the screen's value. The shared id appears
    /// twice, so this can't be used as a set of unique keys as it stands.
    /// </summary>
    public static IReadOnlyList<ulong> ScreenIds { get; } = [.. Screens.Select(screen => screen.Id)];

    /// <summary>
    /// One header per screen, not per scene, in step with ScreenIds: the same position in both
    /// lists means the same screen.
    /// </summary>
    public static IReadOnlyList<HeaderType> SceneHeaders { get; } = [.. Screens.Select(screen => screen.Header)];

    /// <summary>The first screen with the id; <c>Free</c> when there is none. Two screens share the id 113670.</summary>
    public static ScreenType GetScreen(ulong screenId)
    {
        // Compares the whole id, so an area number alone finds nothing unless a screen has exactly
        // that id: 2 finds Free, but 6 finds no Mypage screen.
        var index = Array.FindIndex(Screens, screen => screen.Id == screenId);
        // The position can be cast because Screens follows the enum's values. For example, 1029 is
        // found at position 7, which is Title_Top.
        return index < 0 ? ScreenType.Free : (ScreenType)index;
    }

    public static AreaType GetArea(ulong screenId)
    {
        // Keeps the low 10 bits and drops all sub-levels: 1030 becomes 6, and 6 - 1 = 5 is Mypage.
        // The id needn't belong to a known screen, so an unlisted id can still have a proper area
        // while GetScreen answers Free.
        var code = screenId & 0x3ff;
        // The lower limit matters as much as the upper one: the number 0 would otherwise wrap
        // round in the unsigned subtraction.
        return code is >= 1 and <= 13 ? (AreaType)(code - 1) : AreaType.Free;
    }

    /// <summary>
    /// Goes through the screen's id, so both overloads agree. A value that isn't a declared member
    /// throws an index error here, unlike an unknown id, which falls back.
    /// </summary>
    public static AreaType GetArea(ScreenType screen) => GetArea(Screens[(int)screen].Id);

    public static HeaderType GetHeader(ScreenType screen) => Screens[(int)screen].Header;

    /// <summary>
    /// Where two screens share an id, the header is that of the first one declared.
    /// </summary>
    public static HeaderType GetHeader(ulong screenId) => GetHeader(GetScreen(screenId));

    /// <summary>
    /// The scene that shows the screen. A movie that isn't on the device yet is downloaded by a scene of its own.
    /// </summary>
    public static SceneType GetScene(ScreenType screen)
    {
        // The result may be None, so check it with AppSceneType.HasClass before switching to it.
        var scene = Screens[(int)screen].Scene;
        // MovieScene is read on each call and not stored, so the answer for the same movie screen
        // can differ between calls. Ask again when the switch happens instead of keeping an
        // earlier result.
        return scene == SceneType.Movie ? AppSceneManager.MovieScene : scene;
    }

    /// <summary>
    /// Enum members are fields to reflection, hence this target. The class is private, so other
    /// code gets at these facts through the lookups and lists above.
    /// </summary>
    [AttributeUsage(AttributeTargets.Field)]
    private sealed class ScreenAttribute(ulong id, HeaderType header, SceneType scene) : Attribute
    {
        public ulong Id { get; } = id;

        public HeaderType Header { get; } = header;

        public SceneType Scene { get; } = scene;
    }
}
