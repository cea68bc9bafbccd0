using SceneType = K7.Game.AppSceneType.SceneType;

namespace K7.Game;

/// <summary>Every place that the player can be, with its id, its header and its scene. One table holds them all.</summary>
public static class AppScreen
{
    private static readonly Row[] Rows =
    [
        new(ScreenType.None_Top, ScreenId_None_Top, HeaderType.None, SceneType.None),
        new(ScreenType.None_Debug, ScreenId_None_Debug, HeaderType.None, SceneType.None),
        new(ScreenType.Free, ScreenId_Free, HeaderType.None, SceneType.None),
        new(ScreenType.DownloadShort_Top, ScreenId_DownloadShort_Top, HeaderType.None, SceneType.DownloadShortTop),
        new(ScreenType.DownloadShort_Wait, ScreenId_DownloadShort_Wait, HeaderType.None, SceneType.DownloadShortWait),
        new(ScreenType.DownloadLong, ScreenId_DownloadLong, HeaderType.None, SceneType.DownloadLong),
        new(ScreenType.DownloadLong_All, ScreenId_DownloadLong_All, HeaderType.None, SceneType.DownloadLongAll),
        new(ScreenType.Title_Top, ScreenId_Title_Top, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_Migration, ScreenId_Title_Migration, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_CacheClear, ScreenId_Title_CacheClear, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_Twitter, ScreenId_Title_Twitter, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_Support, ScreenId_Title_Support, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_Movie_Top, ScreenId_Title_Movie_Top, HeaderType.None, SceneType.Title),
        new(ScreenType.Title_Movie_Game, ScreenId_Title_Movie_Game, HeaderType.None, SceneType.Movie),
        new(ScreenType.Title_LoginBonus, ScreenId_Title_LoginBonus, HeaderType.None, SceneType.LoginBonus),
        new(ScreenType.Mypage_Top, ScreenId_Mypage_Top, HeaderType.Mypage, SceneType.Mypage),
        new(ScreenType.Mypage_Friend_List, ScreenId_Mypage_Friend_List, HeaderType.Footer, SceneType.Friend),
        new(ScreenType.Mypage_Friend_Search, ScreenId_Mypage_Friend_Search, HeaderType.Footer, SceneType.Friend),
        new(ScreenType.Mypage_Friend_Request, ScreenId_Mypage_Friend_Request, HeaderType.Footer, SceneType.Friend),
        new(ScreenType.Mypage_Friend_Approval, ScreenId_Mypage_Friend_Approval, HeaderType.Footer, SceneType.Friend),
        new(ScreenType.Mypage_Friend_Chat, ScreenId_Mypage_Friend_Chat, HeaderType.Footer, SceneType.Friend),
        new(ScreenType.Mypage_Mission_Daily, ScreenId_Mypage_Mission_Daily, HeaderType.Footer, SceneType.Challenge),
        new(ScreenType.Mypage_Mission_Weekly, ScreenId_Mypage_Mission_Weekly, HeaderType.Footer, SceneType.Challenge),
        new(ScreenType.Mypage_Mission_Event, ScreenId_Mypage_Mission_Event, HeaderType.Footer, SceneType.Challenge),
        new(ScreenType.Mypage_Mission_Rookie, ScreenId_Mypage_Mission_Rookie, HeaderType.Footer, SceneType.ChallengeRookie),
        new(ScreenType.Mypage_Pressent_List, ScreenId_Mypage_Pressent_List, HeaderType.Footer, SceneType.Present),
        new(ScreenType.Mypage_Pressent_History, ScreenId_Mypage_Pressent_History, HeaderType.Footer, SceneType.Present),
        new(ScreenType.Mypage_EventTop, ScreenId_Mypage_EventTop, HeaderType.Mypage, SceneType.EventTop),
        new(ScreenType.Mypage_EventTopCamp, ScreenId_Mypage_EventTopCamp, HeaderType.Jewel, SceneType.EventTopCamp),
        new(ScreenType.Mypage_EventRanking, ScreenId_Mypage_EventRanking, HeaderType.Footer, SceneType.EventRanking),
        new(ScreenType.Mypage_EventGacha, ScreenId_Mypage_EventGacha, HeaderType.Footer, SceneType.EventGacha),
        new(ScreenType.Mypage_EventVoteChrSelect, ScreenId_Mypage_EventVoteChrSelect, HeaderType.Footer,
            SceneType.EventVoteChrSelect),
        new(ScreenType.Mypage_EventVoteChrMain, ScreenId_Mypage_EventVoteChrMain, HeaderType.Footer, SceneType.EventVoteChrMain),
        new(ScreenType.Mypage_Tapjoy, ScreenId_Mypage_Tapjoy, HeaderType.Footer, SceneType.Mypage),
        new(ScreenType.Mypage_RevivalEventSelect, ScreenId_Mypage_RevivalEventSelect, HeaderType.Footer,
            SceneType.RevivalEventSelect),
        new(ScreenType.Mypage_EventAnnivTapeExchange, ScreenId_Mypage_EventAnnivTapeExchange, HeaderType.Footer,
            SceneType.EventAnnivTapeExchange),
        new(ScreenType.Mypage_EventAnnivUnitSel, ScreenId_Mypage_EventAnnivUnitSel, HeaderType.Footer,
            SceneType.EventAnnivUnitSel),
        new(ScreenType.Mypage_EventAnnivMain, ScreenId_Mypage_EventAnnivMain, HeaderType.None, SceneType.EventAnnivMain),
        new(ScreenType.Story_Main_Top, ScreenId_Story_Main_Top, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Main_Story, ScreenId_Story_Main_Story, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_BackStage_Top, ScreenId_Story_BackStage_Top, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_BackStage_Story, ScreenId_Story_BackStage_Story, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Mini_Top, ScreenId_Story_Mini_Top, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Mini_Story, ScreenId_Story_Mini_Story, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_CrossBackStage, ScreenId_Story_CrossBackStage, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Event_Top, ScreenId_Story_Event_Top, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Event_Story, ScreenId_Story_Event_Story, HeaderType.Footer, SceneType.Story),
        new(ScreenType.Story_Game, ScreenId_Story_Game, HeaderType.None, SceneType.StoryMain),
        new(ScreenType.Story_Game_Load, ScreenId_Story_Game_Load, HeaderType.None, SceneType.StoryMainLoad),
        new(ScreenType.Story_Movie_Top, ScreenId_Story_Movie_Top, HeaderType.None, SceneType.Movie),
        new(ScreenType.Story_Movie_Game, ScreenId_Story_Movie_Game, HeaderType.None, SceneType.Movie),
        new(ScreenType.Story_Staffroll, ScreenId_Story_Staffroll, HeaderType.None, SceneType.StaffRoll),
        new(ScreenType.Acting_Main, ScreenId_Acting_Main, HeaderType.Ticket_Tension, SceneType.Acting),
        new(ScreenType.Acting_Week, ScreenId_Acting_Week, HeaderType.Ticket_Tension, SceneType.Acting),
        new(ScreenType.Acting_Event, ScreenId_Acting_Event, HeaderType.Ticket_Tension, SceneType.Acting),
        new(ScreenType.Acting_Digest_Top, ScreenId_Acting_Digest_Top, HeaderType.Jewel, SceneType.Digest),
        new(ScreenType.Acting_Digest_Game, ScreenId_Acting_Digest_Game, HeaderType.None, SceneType.DigestMain),
        new(ScreenType.Acting_Etude_Game, ScreenId_Acting_Etude_Game, HeaderType.None, SceneType.EtudeMain),
        new(ScreenType.Acting_Outing_Game, ScreenId_Acting_Outing_Game, HeaderType.None, SceneType.OutingMain),
        new(ScreenType.Acting_Lesson_Top, ScreenId_Acting_Lesson_Top, HeaderType.Jewel_Tension, SceneType.LessonUnitSel),
        new(ScreenType.Acting_Lesson_Game, ScreenId_Acting_Lesson_Game, HeaderType.None, SceneType.Lesson),
        new(ScreenType.Acting_Lesson_Story, ScreenId_Acting_Lesson_Story, HeaderType.None, SceneType.StoryMain),
        new(ScreenType.Acting_Performance_Top, ScreenId_Acting_Performance_Top, HeaderType.Footer, SceneType.PerformanceUnitSel),
        new(ScreenType.Acting_Performance_Game, ScreenId_Acting_Performance_Game, HeaderType.None, SceneType.Performance),
        new(ScreenType.Acting_OutingMap, ScreenId_Acting_OutingMap, HeaderType.Jewel_Tension, SceneType.OutingMap),
        new(ScreenType.Member_Top, ScreenId_Member_Top, HeaderType.Coin, SceneType.Member),
        new(ScreenType.Member_Unit_Lesson, ScreenId_Member_Unit_Lesson, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Unit_Digest, ScreenId_Member_Unit_Digest, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Unit_Battle, ScreenId_Member_Unit_Battle, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Unit_Fan, ScreenId_Member_Unit_Fan, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Practice, ScreenId_Member_Practice, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Evolution, ScreenId_Member_Evolution, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_EvolutionUltimate, ScreenId_Member_EvolutionUltimate, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Training, ScreenId_Member_Training, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Leave, ScreenId_Member_Leave, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_MemberList, ScreenId_Member_MemberList, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Member_Viewer, ScreenId_Member_Viewer, HeaderType.None, SceneType.MemberConnectCard),
        new(ScreenType.Member_Game, ScreenId_Member_Game, HeaderType.None, SceneType.MemberStaging),
        new(ScreenType.Member_Storage, ScreenId_Member_Storage, HeaderType.Footer, SceneType.Member),
        new(ScreenType.Scout_StartDash, ScreenId_Scout_StartDash, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Premium, ScreenId_Scout_Premium, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Event, ScreenId_Scout_Event, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Friend, ScreenId_Scout_Friend, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Continuity, ScreenId_Scout_Continuity, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Choice, ScreenId_Scout_Choice, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Revival, ScreenId_Scout_Revival, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Scout_Game, ScreenId_Scout_Game, HeaderType.None, SceneType.ScoutMain),
        new(ScreenType.Scout_Top, ScreenId_Scout_Top, HeaderType.Footer, SceneType.Scout),
        new(ScreenType.Arbeit_Top, ScreenId_Arbeit_Top, HeaderType.Footer, SceneType.ArbeitUnitSel),
        new(ScreenType.Arbeit_Game, ScreenId_Arbeit_Game, HeaderType.None, SceneType.Arbeit),
        new(ScreenType.Menu_Top, ScreenId_Menu_Top, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Shop_Top, ScreenId_Menu_Shop_Top, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_Buy, ScreenId_Menu_Shop_Buy, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_RecoveryLP, ScreenId_Menu_Shop_RecoveryLP, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_RecoverySP, ScreenId_Menu_Shop_RecoverySP, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_Limit, ScreenId_Menu_Shop_Limit, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_Payment_Get, ScreenId_Menu_Shop_Payment_Get, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Shop_Payment_Use, ScreenId_Menu_Shop_Payment_Use, HeaderType.Jewel, SceneType.Shop),
        new(ScreenType.Menu_Profile_User, ScreenId_Menu_Profile_User, HeaderType.Jewel, SceneType.MenuProfile),
        new(ScreenType.Menu_Profile_State, ScreenId_Menu_Profile_State, HeaderType.Jewel, SceneType.MenuProfile),
        new(ScreenType.Menu_Item_Param, ScreenId_Menu_Item_Param, HeaderType.Jewel, SceneType.MenuItemList),
        new(ScreenType.Menu_Item_Consume, ScreenId_Menu_Item_Consume, HeaderType.Jewel, SceneType.MenuItemList),
        new(ScreenType.Menu_Item_Training, ScreenId_Menu_Item_Training, HeaderType.Jewel, SceneType.MenuItemList),
        new(ScreenType.Menu_Item_Other, ScreenId_Menu_Item_Other, HeaderType.Jewel, SceneType.MenuItemList),
        new(ScreenType.Menu_Degree, ScreenId_Menu_Degree, HeaderType.Footer, SceneType.MenuTitleList),
        new(ScreenType.Menu_MemberAlbum, ScreenId_Menu_MemberAlbum, HeaderType.Footer, SceneType.MenuAlbum),
        new(ScreenType.Menu_IllustAlbum, ScreenId_Menu_IllustAlbum, HeaderType.Footer, SceneType.MenuIllustAlbum),
        new(ScreenType.Menu_Jukebox, ScreenId_Menu_Jukebox, HeaderType.Footer, SceneType.MenuJukebox),
        new(ScreenType.Menu_Support_Top, ScreenId_Menu_Support_Top, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Support_ReadMe, ScreenId_Menu_Support_ReadMe, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Support_Policy, ScreenId_Menu_Support_Policy, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Support_Demand, ScreenId_Menu_Support_Demand, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Support_Contact, ScreenId_Menu_Support_Contact, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Option_Sound, ScreenId_Menu_Option_Sound, HeaderType.Jewel, SceneType.None),
        new(ScreenType.Menu_Option_Environment, ScreenId_Menu_Option_Environment, HeaderType.Jewel, SceneType.None),
        new(ScreenType.Menu_Option_Other, ScreenId_Menu_Option_Other, HeaderType.Jewel, SceneType.None),
        new(ScreenType.Menu_Help, ScreenId_Menu_Help, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Migration_Backup, ScreenId_Menu_Migration_Backup, HeaderType.Footer, SceneType.MenuHandover),
        new(ScreenType.Menu_Migration_Code, ScreenId_Menu_Migration_Code, HeaderType.Footer, SceneType.MenuHandover),
        new(ScreenType.Menu_CacheClear, ScreenId_Menu_CacheClear, HeaderType.Jewel, SceneType.Menu),
        new(ScreenType.Menu_Title, ScreenId_Menu_Title, HeaderType.Footer, SceneType.MenuTitleList),
        new(ScreenType.Menu_Movie_Top, ScreenId_Menu_Movie_Top, HeaderType.Footer, SceneType.Menu),
        new(ScreenType.Menu_Movie_Game, ScreenId_Menu_Movie_Game, HeaderType.None, SceneType.Movie),
        new(ScreenType.Menu_Exchange, ScreenId_Menu_Exchange, HeaderType.Footer, SceneType.MenuExchange),
        new(ScreenType.Menu_Voice_Chara, ScreenId_Menu_Voice_Chara, HeaderType.Footer, SceneType.MenuVoice),
        new(ScreenType.Menu_Voice_Voice, ScreenId_Menu_Voice_Voice, HeaderType.Footer, SceneType.MenuVoice),
    ];

    /// <summary>The parts of the game. A screen id's low 10 bits hold the area's value plus 1.</summary>
    public enum AreaType
    {
        None,
        Free,
        DownloadShort,
        DownloadLong,
        Title,
        Mypage,
        Story,
        Acting,
        Member,
        Scout,
        Friend,
        Arbeit,
        Menu,
    }

    /// <summary>The header that the persistent menu shows over a screen.</summary>
    public enum HeaderType
    {
        None,
        Mypage,
        Footer,
        Jewel,
        Ticket_Tension,
        Jewel_Tension,
        Coin,
    }

    public enum ScreenType
    {
        None_Top,
        None_Debug,
        Free,
        DownloadShort_Top,
        DownloadShort_Wait,
        DownloadLong,
        DownloadLong_All,
        Title_Top,
        Title_Migration,
        Title_CacheClear,
        Title_Twitter,
        Title_Support,
        Title_Movie_Top,
        Title_Movie_Game,
        Title_LoginBonus,
        Mypage_Top,
        Mypage_Friend_List,
        Mypage_Friend_Search,
        Mypage_Friend_Request,
        Mypage_Friend_Approval,
        Mypage_Friend_Chat,
        Mypage_Mission_Daily,
        Mypage_Mission_Weekly,
        Mypage_Mission_Event,
        Mypage_Mission_Rookie,
        Mypage_Pressent_List,
        Mypage_Pressent_History,
        Mypage_EventTop,
        Mypage_EventTopCamp,
        Mypage_EventRanking,
        Mypage_EventGacha,
        Mypage_EventVoteChrSelect,
        Mypage_EventVoteChrMain,
        Mypage_Tapjoy,
        Mypage_RevivalEventSelect,
        Mypage_EventAnnivTapeExchange,
        Mypage_EventAnnivUnitSel,
        Mypage_EventAnnivMain,
        Story_Main_Top,
        Story_Main_Story,
        Story_BackStage_Top,
        Story_BackStage_Story,
        Story_Mini_Top,
        Story_Mini_Story,
        Story_CrossBackStage,
        Story_Event_Top,
        Story_Event_Story,
        Story_Game,
        Story_Game_Load,
        Story_Movie_Top,
        Story_Movie_Game,
        Story_Staffroll,
        Acting_Main,
        Acting_Week,
        Acting_Event,
        Acting_Digest_Top,
        Acting_Digest_Game,
        Acting_Etude_Game,
        Acting_Outing_Game,
        Acting_Lesson_Top,
        Acting_Lesson_Game,
        Acting_Lesson_Story,
        Acting_Performance_Top,
        Acting_Performance_Game,
        Acting_OutingMap,
        Member_Top,
        Member_Unit_Lesson,
        Member_Unit_Digest,
        Member_Unit_Battle,
        Member_Unit_Fan,
        Member_Practice,
        Member_Evolution,
        Member_EvolutionUltimate,
        Member_Training,
        Member_Leave,
        Member_MemberList,
        Member_Viewer,
        Member_Game,
        Member_Storage,
        Scout_StartDash,
        Scout_Premium,
        Scout_Event,
        Scout_Friend,
        Scout_Continuity,
        Scout_Choice,
        Scout_Revival,
        Scout_Game,
        Scout_Top,
        Arbeit_Top,
        Arbeit_Game,
        Menu_Top,
        Menu_Shop_Top,
        Menu_Shop_Buy,
        Menu_Shop_RecoveryLP,
        Menu_Shop_RecoverySP,
        Menu_Shop_Limit,
        Menu_Shop_Payment_Get,
        Menu_Shop_Payment_Use,
        Menu_Profile_User,
        Menu_Profile_State,
        Menu_Item_Param,
        Menu_Item_Consume,
        Menu_Item_Training,
        Menu_Item_Other,
        Menu_Degree,
        Menu_MemberAlbum,
        Menu_IllustAlbum,
        Menu_Jukebox,
        Menu_Support_Top,
        Menu_Support_ReadMe,
        Menu_Support_Policy,
        Menu_Support_Demand,
        Menu_Support_Contact,
        Menu_Option_Sound,
        Menu_Option_Environment,
        Menu_Option_Other,
        Menu_Help,
        Menu_Migration_Backup,
        Menu_Migration_Code,
        Menu_CacheClear,
        Menu_Title,
        Menu_Movie_Top,
        Menu_Movie_Game,
        Menu_Exchange,
        Menu_Voice_Chara,
        Menu_Voice_Voice,
    }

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
    public const ulong ScreenId_None_Debug = 2049;
    public const ulong ScreenId_Free = 2;
    public const ulong ScreenId_DownloadShort_Top = 1027;
    public const ulong ScreenId_DownloadShort_Wait = 2051;
    public const ulong ScreenId_DownloadLong = 4;
    public const ulong ScreenId_DownloadLong_All = 1028;
    public const ulong ScreenId_Title_Top = 1029;
    public const ulong ScreenId_Title_Migration = 11269;
    public const ulong ScreenId_Title_CacheClear = 12293;
    public const ulong ScreenId_Title_Twitter = 13317;
    public const ulong ScreenId_Title_Support = 14341;
    public const ulong ScreenId_Title_Movie_Top = 1063941;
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

    public static IReadOnlyList<ulong> AreaIds { get; } = [.. Enum.GetValues<AreaType>().Select(area => (ulong)area + 1)];

    public static IReadOnlyList<ulong> ScreenIds { get; } = [.. Rows.Select(row => row.Id)];

    public static IReadOnlyList<HeaderType> SceneHeaders { get; } = [.. Rows.Select(row => row.Header)];

    /// <summary>The first screen with the id; <c>Free</c> when there is none. Two screens share the id 113670.</summary>
    public static ScreenType GetScreen(ulong screenId)
    {
        foreach (var row in Rows)
            if (row.Id == screenId)
                return row.Screen;
        return ScreenType.Free;
    }

    public static AreaType GetArea(ulong screenId)
    {
        var code = screenId & 0x3ff;
        return code is >= 1 and <= 13 ? (AreaType)(code - 1) : AreaType.Free;
    }

    public static AreaType GetArea(ScreenType screen) => GetArea(Rows[(int)screen].Id);

    public static HeaderType GetHeader(ScreenType screen) => Rows[(int)screen].Header;

    public static HeaderType GetHeader(ulong screenId) => GetHeader(GetScreen(screenId));

    /// <summary>
    /// The scene that shows the screen. A movie that isn't on the device yet is downloaded by a scene of its own.
    /// </summary>
    public static AppSceneType.SceneType GetScene(ScreenType screen)
    {
        var scene = Rows[(int)screen].Scene;
        return scene == AppSceneType.SceneType.Movie ? AppSceneManager.MovieScene : scene;
    }

    private readonly record struct Row(ScreenType Screen, ulong Id, HeaderType Header, AppSceneType.SceneType Scene);
}
