// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The groups in which texts are loaded, and the names under which the text database keeps them.</summary>
public static class FixedStringAppCategory
{
    public const int CATEGORY_COUNT = 102;

    public const string Acting = "Acting";
    public const string Card_Info = "Card_Info";
    public const string Cmn = "Cmn";
    public const string Dialog = "Dialog";
    public const string DigestUnitSel = "DigestUnitSel";
    public const string Digest_Name = "Digest_Name";
    public const string LessonUnitSel = "LessonUnitSel";
    public const string Sample01 = "Sample01";
    public const string Sample02 = "Sample02";
    public const string ShowUnitSel = "ShowUnitSel";
    public const string Unknown = "Unknown";
    public const string StoryMain = "StoryMain";
    public const string Story = "Story";
    public const string ArbeitUnitSel = "ArbeitUnitSel";
    public const string ArbeitMain = "ArbeitMain";
    public const string Present = "Present";
    public const string Friend = "Friend";
    public const string Member = "Member";
    public const string D_LastName = "D_LastName";
    public const string D_FirstName = "D_FirstName";
    public const string D_Profile = "D_Profile";
    public const string D_CardName = "D_CardName";
    public const string D_LinkSkili = "D_LinkSkili";
    public const string D_Program = "D_Program";
    public const string D_Performance = "D_Performance";
    public const string D_Theater = "D_Theater";
    public const string D_StoryMain = "D_StoryMain";
    public const string D_StoryIllust = "D_StoryIllust";
    public const string D_StoryBack = "D_StoryBack";
    public const string D_StoryCross = "D_StoryCross";
    public const string D_ArbeitSpot = "D_ArbeitSpot";
    public const string D_Scout = "D_Scout";
    public const string D_Item = "D_Item";
    public const string DigestMain = "DigestMain";
    public const string ShowMain = "ShowMain";
    public const string D_Lesson = "D_Lesson";
    public const string D_Mission = "D_Mission";
    public const string D_TheaterTitle = "D_TheaterTitle";
    public const string D_ItemText = "D_ItemText";
    public const string D_Title = "D_Title";
    public const string D_ScoutText = "D_ScoutText";
    public const string D_Flavor = "D_Flavor";
    public const string D_LeadSkill = "D_LeadSkill";
    public const string D_LeadSkill_Text = "D_LeadSkill_Text";
    public const string D_AdlibSkill = "D_AdlibSkill";
    public const string D_AdlibSkill_Text = "D_AdlibSkill_Text";
    public const string D_LinkSkill_Text = "D_LinkSkill_Text";
    public const string D_StoryMini = "D_StoryMini";
    public const string D_CastTitle = "D_CastTitle";
    public const string D_CastText = "D_CastText";
    public const string D_TitleText = "D_TitleText";
    public const string D_MusicSummary = "D_MusicSummary";
    public const string D_MusicDetail = "D_MusicDetail";
    public const string D_RookieText = "D_RookieText";
    public const string LessonMain = "LessonMain";
    public const string Shop = "Shop";
    public const string RankUp = "RankUp";
    public const string Menu = "Menu";
    public const string Profile = "Profile";
    public const string Illust = "Illust";
    public const string TitleList = "TitleList";
    public const string Album = "Album";
    public const string Jukebox = "Jukebox";
    public const string ItemList = "ItemList";
    public const string Handover = "Handover";
    public const string Option = "Option";
    public const string Support = "Support";
    public const string Title = "Title";
    public const string Mypage = "Mypage";
    public const string Scout = "Scout";
    public const string Tutorial = "Tutorial";
    public const string Challenge = "Challenge";
    public const string Rookie = "Rookie";
    public const string LoginBonus = "LoginBonus";
    public const string ScoutMain = "ScoutMain";
    public const string D_Music = "D_Music";
    public const string D_Error = "D_Error";
    public const string D_Push = "D_Push";
    public const string Padding001 = "Padding001";
    public const string D_ScmText = "D_ScmText";
    public const string Event = "Event";
    public const string Foobar = "Foobar";
    public const string Padding002 = "Padding002";
    public const string D_Challenge = "D_Challenge";
    public const string D_StoryEvent = "D_StoryEvent";
    public const string D_Event = "D_Event";
    public const string D_Loop = "D_Loop";
    public const string D_EventPointName = "D_EventPointName";
    public const string D_Rival = "D_Rival";
    public const string D_RivalText = "D_RivalText";
    public const string EtudeMain = "EtudeMain";
    public const string D_Emotion = "D_Emotion";
    public const string Exchange = "Exchange";
    public const string Voice = "Voice";
    public const string D_VoiceText = "D_VoiceText";
    public const string OutingSpotSel = "OutingSpotSel";
    public const string OutingMain = "OutingMain";
    public const string RevivalEventSel = "RevivalEventSel";
    public const string AnnivMain = "AnnivMain";
    public const string TourMain = "TourMain";
    public const string TourUnitSel = "TourUnitSel";
    public const string D_Tour = "D_Tour";

    private static readonly string[] Names =
    [
        Acting,
        Card_Info,
        Cmn,
        Dialog,
        DigestUnitSel,
        Digest_Name,
        LessonUnitSel,
        Sample01,
        Sample02,
        ShowUnitSel,
        Unknown,
        StoryMain,
        Story,
        ArbeitUnitSel,
        ArbeitMain,
        Present,
        Friend,
        Member,
        D_LastName,
        D_FirstName,
        D_Profile,
        D_CardName,
        D_LinkSkili,
        D_Program,
        D_Performance,
        D_Theater,
        D_StoryMain,
        D_StoryIllust,
        D_StoryBack,
        D_StoryCross,
        D_ArbeitSpot,
        D_Scout,
        D_Item,
        DigestMain,
        ShowMain,
        D_Lesson,
        D_Mission,
        D_TheaterTitle,
        D_ItemText,
        D_Title,
        D_ScoutText,
        D_Flavor,
        D_LeadSkill,
        D_LeadSkill_Text,
        D_AdlibSkill,
        D_AdlibSkill_Text,
        D_LinkSkill_Text,
        D_StoryMini,
        D_CastTitle,
        D_CastText,
        D_TitleText,
        D_MusicSummary,
        D_MusicDetail,
        D_RookieText,
        LessonMain,
        Shop,
        RankUp,
        Menu,
        Profile,
        Illust,
        TitleList,
        Album,
        Jukebox,
        ItemList,
        Handover,
        Option,
        Support,
        Title,
        Mypage,
        Scout,
        Tutorial,
        Challenge,
        Rookie,
        LoginBonus,
        ScoutMain,
        D_Music,
        D_Error,
        D_Push,
        Padding001,
        D_ScmText,
        Event,
        Foobar,
        Padding002,
        D_Challenge,
        D_StoryEvent,
        D_Event,
        D_Loop,
        D_EventPointName,
        D_Rival,
        D_RivalText,
        EtudeMain,
        D_Emotion,
        Exchange,
        Voice,
        D_VoiceText,
        OutingSpotSel,
        OutingMain,
        RevivalEventSel,
        AnnivMain,
        TourMain,
        TourUnitSel,
        D_Tour,
    ];

    public enum ID
    {
        /// <summary>The program: lessons, acts and shows to choose from.</summary>
        Acting = 0,
        /// <summary>What the card detail tells about a character.</summary>
        Card_Info = 1,
        /// <summary>Words, units, buttons and short sentences that many screens share.</summary>
        Cmn = 2,
        /// <summary>Dialogs that open on more than one screen.</summary>
        Dialog = 3,
        /// <summary>Choosing the cast of an act.</summary>
        DigestUnitSel = 4,
        /// <summary>Kept free.</summary>
        Digest_Name = 5,
        /// <summary>Choosing who takes part in a lesson.</summary>
        LessonUnitSel = 6,
        /// <summary>Kept for trying things out.</summary>
        Sample01 = 7,
        /// <summary>Kept for trying things out.</summary>
        Sample02 = 8,
        /// <summary>Choosing the cast of a show.</summary>
        ShowUnitSel = 9,
        /// <summary>What belongs nowhere else.</summary>
        Unknown = 10,
        /// <summary>The story player.</summary>
        StoryMain = 11,
        /// <summary>The lists of stories.</summary>
        Story = 12,
        /// <summary>Choosing who takes a part-time job.</summary>
        ArbeitUnitSel = 13,
        /// <summary>Part-time jobs.</summary>
        ArbeitMain = 14,
        /// <summary>The present box.</summary>
        Present = 15,
        /// <summary>Friends and requests.</summary>
        Friend = 16,
        /// <summary>Members: lists, growth, sale and storage.</summary>
        Member = 17,
        /// <summary>Last names of the characters.</summary>
        D_LastName = 18,
        /// <summary>First names of the characters.</summary>
        D_FirstName = 19,
        /// <summary>Profiles of the characters.</summary>
        D_Profile = 20,
        /// <summary>Names of the cards.</summary>
        D_CardName = 21,
        /// <summary>Names of the link skills.</summary>
        D_LinkSkili = 22,
        /// <summary>Names of the programs.</summary>
        D_Program = 23,
        /// <summary>Names of the acts.</summary>
        D_Performance = 24,
        /// <summary>Names of the shows.</summary>
        D_Theater = 25,
        /// <summary>Titles and summaries of the main story.</summary>
        D_StoryMain = 26,
        /// <summary>Titles of the illustrations.</summary>
        D_StoryIllust = 27,
        /// <summary>Titles and summaries of the members' backstage stories.</summary>
        D_StoryBack = 28,
        /// <summary>Titles of the crossover stories.</summary>
        D_StoryCross = 29,
        /// <summary>Places of the part-time jobs.</summary>
        D_ArbeitSpot = 30,
        /// <summary>Names of the tryouts.</summary>
        D_Scout = 31,
        /// <summary>Names of the items.</summary>
        D_Item = 32,
        /// <summary>An act on stage.</summary>
        DigestMain = 33,
        /// <summary>A show on stage.</summary>
        ShowMain = 34,
        /// <summary>Names of the lessons.</summary>
        D_Lesson = 35,
        /// <summary>Names of the missions in a lesson.</summary>
        D_Mission = 36,
        /// <summary>Titles of the shows on their posters.</summary>
        D_TheaterTitle = 37,
        /// <summary>What the items do.</summary>
        D_ItemText = 38,
        /// <summary>Names of the titles.</summary>
        D_Title = 39,
        /// <summary>What the tryouts offer.</summary>
        D_ScoutText = 40,
        /// <summary>Words that the members say on their cards.</summary>
        D_Flavor = 41,
        /// <summary>Names of the lead skills.</summary>
        D_LeadSkill = 42,
        /// <summary>What the lead skills do.</summary>
        D_LeadSkill_Text = 43,
        /// <summary>Names of the ad-lib skills.</summary>
        D_AdlibSkill = 44,
        /// <summary>What the ad-lib skills do.</summary>
        D_AdlibSkill_Text = 45,
        /// <summary>What the link skills do.</summary>
        D_LinkSkill_Text = 46,
        /// <summary>Titles of the short stories.</summary>
        D_StoryMini = 47,
        /// <summary>Names of the parts in a show.</summary>
        D_CastTitle = 48,
        /// <summary>What the parts in a show are like.</summary>
        D_CastText = 49,
        /// <summary>How the titles are won.</summary>
        D_TitleText = 50,
        /// <summary>What a piece of music is, in a line.</summary>
        D_MusicSummary = 51,
        /// <summary>Notes on the pieces of music.</summary>
        D_MusicDetail = 52,
        /// <summary>The rookie missions.</summary>
        D_RookieText = 53,
        /// <summary>A lesson.</summary>
        LessonMain = 54,
        /// <summary>The shop.</summary>
        Shop = 55,
        /// <summary>A new manager rank.</summary>
        RankUp = 56,
        /// <summary>The menu.</summary>
        Menu = 57,
        /// <summary>The player's profile.</summary>
        Profile = 58,
        /// <summary>The illustration album.</summary>
        Illust = 59,
        /// <summary>The list of titles.</summary>
        TitleList = 60,
        /// <summary>The album.</summary>
        Album = 61,
        /// <summary>The jukebox.</summary>
        Jukebox = 62,
        /// <summary>The list of items.</summary>
        ItemList = 63,
        /// <summary>Taking an account to another device.</summary>
        Handover = 64,
        /// <summary>The options.</summary>
        Option = 65,
        /// <summary>Help and support.</summary>
        Support = 66,
        /// <summary>The title screen, terms and registration.</summary>
        Title = 67,
        /// <summary>The home screen.</summary>
        Mypage = 68,
        /// <summary>Tryouts.</summary>
        Scout = 69,
        /// <summary>The tutorial.</summary>
        Tutorial = 70,
        /// <summary>Missions.</summary>
        Challenge = 71,
        /// <summary>The rookie missions' panel.</summary>
        Rookie = 72,
        /// <summary>The login bonus.</summary>
        LoginBonus = 73,
        /// <summary>The staging of a tryout.</summary>
        ScoutMain = 74,
        /// <summary>Names of the pieces of music.</summary>
        D_Music = 75,
        /// <summary>What went wrong, and what the player can do.</summary>
        D_Error = 76,
        /// <summary>Notes that the game sends while it is closed.</summary>
        D_Push = 77,
        /// <summary>Kept free.</summary>
        Padding001 = 78,
        /// <summary>What members say when they join.</summary>
        D_ScmText = 79,
        /// <summary>Events of all kinds.</summary>
        Event = 80,
        /// <summary>Kept free.</summary>
        Foobar = 81,
        /// <summary>Kept free.</summary>
        Padding002 = 82,
        /// <summary>Names of the missions.</summary>
        D_Challenge = 83,
        /// <summary>Titles of the event stories.</summary>
        D_StoryEvent = 84,
        /// <summary>Names of the events.</summary>
        D_Event = 85,
        /// <summary>Kept for repeating events.</summary>
        D_Loop = 86,
        /// <summary>Names of the event points.</summary>
        D_EventPointName = 87,
        /// <summary>Names of the rivals.</summary>
        D_Rival = 88,
        /// <summary>What the rivals say.</summary>
        D_RivalText = 89,
        /// <summary>An etude.</summary>
        EtudeMain = 90,
        /// <summary>Moods of an etude.</summary>
        D_Emotion = 91,
        /// <summary>The exchange shop.</summary>
        Exchange = 92,
        /// <summary>The voice gallery.</summary>
        Voice = 93,
        /// <summary>What the members say in the voice gallery.</summary>
        D_VoiceText = 94,
        /// <summary>Choosing a place for an outing.</summary>
        OutingSpotSel = 95,
        /// <summary>An outing.</summary>
        OutingMain = 96,
        /// <summary>Choosing an event to see again.</summary>
        RevivalEventSel = 97,
        /// <summary>The anniversary.</summary>
        AnnivMain = 98,
        /// <summary>Kept for a tour.</summary>
        TourMain = 99,
        /// <summary>Kept for a tour.</summary>
        TourUnitSel = 100,
        /// <summary>Kept for a tour.</summary>
        D_Tour = 101,
    }

    /// <summary>The category's name in the text database; nothing for a value that is none.</summary>
    public static string? GetCategoryAsString(ID id) => (uint)id < CATEGORY_COUNT ? Names[(int)id] : null;
}
