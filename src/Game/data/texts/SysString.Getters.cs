// A text that isn't loaded is null. Labels and SysString.Format take that as empty, so no caller has to ask.
#nullable disable annotations
using TovarLib;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>One getter for each category that more than its own screen reads.</summary>
public static partial class SysString
{
    public static string GetActing(FixedStringAppStringActing.ID id) => Get(Category.Acting, (int)id);
    public static string GetActing(int id) => Get(Category.Acting, id);

    public static string GetShowUnitSel(FixedStringAppStringShowUnitSel.ID id) => Get(Category.ShowUnitSel, (int)id);
    public static string GetShowMain(FixedStringAppStringShowMain.ID id) => Get(Category.ShowMain, (int)id);

    public static string GetCommon(FixedStringAppStringCmn.ID id) => Get(Category.Cmn, (int)id);
    public static string GetCommon(int id) => Get(Category.Cmn, id);

    public static string GetDialog(FixedStringAppStringDialog.ID id) => Get(Category.Dialog, (int)id);
    public static string GetDialog(int id) => Get(Category.Dialog, id);

    public static string GetDigestUnitSel(FixedStringAppStringDigestUnitSel.ID id) => Get(Category.DigestUnitSel, (int)id);
    public static string GetDigestUnitSel(int id) => Get(Category.DigestUnitSel, id);

    public static string GetStoryMain(FixedStringAppStringStoryMain.ID id) => Get(Category.StoryMain, (int)id);
    public static string GetStoryMain(int id) => Get(Category.StoryMain, id);

    public static string GetStory(FixedStringAppStringStory.ID id) => Get(Category.Story, (int)id);
    public static string GetStory(int id) => Get(Category.Story, id);

    public static string GetFriend(FixedStringAppStringFriend.ID id) => Get(Category.Friend, (int)id);
    public static string GetFriend(int id) => Get(Category.Friend, id);

    public static string GetMember(FixedStringAppStringMember.ID id) => Get(Category.Member, (int)id);
    public static string GetMember(int id) => Get(Category.Member, id);

    public static string GetD_LastName(FixedStringAppStringD_LastName.ID id) => Get(Category.D_LastName, (int)id);
    public static string GetD_LastName(int id) => Get(Category.D_LastName, id);

    public static string GetD_FirstName(FixedStringAppStringD_FirstName.ID id) => Get(Category.D_FirstName, (int)id);
    public static string GetD_FirstName(int id) => Get(Category.D_FirstName, id);

    public static string GetD_CardName(FixedStringAppStringD_CardName.ID id) => Get(Category.D_CardName, (int)id);
    public static string GetD_CardName(int id) => Get(Category.D_CardName, id);

    public static string GetD_LinkSkill(FixedStringAppStringD_LinkSkili.ID id) => Get(Category.D_LinkSkili, (int)id);
    public static string GetD_LinkSkill(int id) => Get(Category.D_LinkSkili, id);

    public static string GetD_Program(FixedStringAppStringD_Program.ID id) => Get(Category.D_Program, (int)id);
    public static string GetD_Program(int id) => Get(Category.D_Program, id);

    public static string GetD_Performance(FixedStringAppStringD_Performance.ID id) => Get(Category.D_Performance, (int)id);
    public static string GetD_CastTitle(int id) => Get(Category.D_CastTitle, id);
    public static string GetD_CastText(int id) => Get(Category.D_CastText, id);
    public static string GetDigestMain(FixedStringAppStringDigestMain.ID id) => Get(Category.DigestMain, (int)id);
    public static string GetD_Performance(int id) => Get(Category.D_Performance, id);

    public static string GetD_StoryIllust(FixedStringAppStringD_StoryIllust.ID id) => Get(Category.D_StoryIllust, (int)id);
    public static string GetD_StoryIllust(int id) => Get(Category.D_StoryIllust, id);

    public static string GetD_StoryBack(FixedStringAppStringD_StoryBack.ID id) => Get(Category.D_StoryBack, (int)id);
    public static string GetD_StoryMain(int id) => Get(Category.D_StoryMain, id);
    public static string GetD_StoryCross(int id) => Get(Category.D_StoryCross, id);
    public static string GetD_StoryBack(int id) => Get(Category.D_StoryBack, id);

    public static string GetD_Scout(FixedStringAppStringD_Scout.ID id) => Get(Category.D_Scout, (int)id);
    public static string GetD_Scout(int id) => Get(Category.D_Scout, id);

    public static string GetItem(FixedStringAppStringD_Item.ID id) => Get(Category.D_Item, (int)id);
    public static string GetItem(int id) => Get(Category.D_Item, id);

    public static string GetD_Lesson(FixedStringAppStringD_Lesson.ID id) => Get(Category.D_Lesson, (int)id);
    public static string GetD_Lesson(int id) => Get(Category.D_Lesson, id);

    public static string GetD_MissionName(FixedStringAppStringD_Mission.ID id) => Get(Category.D_Mission, (int)id);
    public static string GetD_MissionName(int id) => Get(Category.D_Mission, id);

    public static string GetItemText(FixedStringAppStringD_ItemText.ID id) => Get(Category.D_ItemText, (int)id);
    public static string GetItemText(int id) => Get(Category.D_ItemText, id);

    public static string GetD_Title(FixedStringAppStringD_Title.ID id) => Get(Category.D_Title, (int)id);
    public static string GetD_Title(int id) => Get(Category.D_Title, id);

    public static string GetD_ScmText(int id) => Get(Category.D_ScmText, id);

    public static string GetD_ScoutText(FixedStringAppStringD_ScoutText.ID id) => Get(Category.D_ScoutText, (int)id);
    public static string GetD_ScoutText(int id) => Get(Category.D_ScoutText, id);

    public static string GetD_Flavor(FixedStringAppStringD_Flavor.ID id) => Get(Category.D_Flavor, (int)id);
    public static string GetD_Flavor(int id) => Get(Category.D_Flavor, id);

    public static string GetD_LeadSkill(FixedStringAppStringD_LeadSkill.ID id) => Get(Category.D_LeadSkill, (int)id);
    public static string GetD_LeadSkill(int id) => Get(Category.D_LeadSkill, id);

    public static string GetD_LeadSkill_Text(FixedStringAppStringD_LeadSkill_Text.ID id) =>
        Get(Category.D_LeadSkill_Text, (int)id);
    public static string GetD_LeadSkill_Text(int id) => Get(Category.D_LeadSkill_Text, id);

    public static string GetD_AdlibSkill(FixedStringAppStringD_AdlibSkill.ID id) => Get(Category.D_AdlibSkill, (int)id);
    public static string GetD_AdlibSkill(int id) => Get(Category.D_AdlibSkill, id);

    public static string GetD_AdlibSkill_Text(FixedStringAppStringD_AdlibSkill_Text.ID id) =>
        Get(Category.D_AdlibSkill_Text, (int)id);
    public static string GetD_AdlibSkill_Text(int id) => Get(Category.D_AdlibSkill_Text, id);

    public static string GetD_LinkSkillText(FixedStringAppStringD_LinkSkill_Text.ID id) =>
        Get(Category.D_LinkSkill_Text, (int)id);
    public static string GetD_LinkSkillText(int id) => Get(Category.D_LinkSkill_Text, id);

    public static string GetD_StoryMini(FixedStringAppStringD_StoryMini.ID id) => Get(Category.D_StoryMini, (int)id);
    public static string GetD_StoryMini(int id) => Get(Category.D_StoryMini, id);

    public static string GetD_RookieText(FixedStringAppStringD_RookieText.ID id) => Get(Category.D_RookieText, (int)id);
    public static string GetD_RookieText(int id) => Get(Category.D_RookieText, id);

    public static string GetLessonMain(FixedStringAppStringLessonMain.ID id) => Get(Category.LessonMain, (int)id);
    public static string GetLessonMain(int id) => Get(Category.LessonMain, id);

    public static string GetLessonUnitSel(FixedStringAppStringLessonUnitSel.ID id) => Get(Category.LessonUnitSel, (int)id);

    public static string GetShop(FixedStringAppStringShop.ID id) => Get(Category.Shop, (int)id);
    public static string GetShop(int id) => Get(Category.Shop, id);

    public static string GetMenu(FixedStringAppStringMenu.ID id) => Get(Category.Menu, (int)id);
    public static string GetMenu(int id) => Get(Category.Menu, id);

    public static string GetTitleList(FixedStringAppStringTitleList.ID id) => Get(Category.TitleList, (int)id);
    public static string GetTitleList(int id) => Get(Category.TitleList, id);

    public static string GetItemList(FixedStringAppStringItemList.ID id) => Get(Category.ItemList, (int)id);
    public static string GetItemList(int id) => Get(Category.ItemList, id);

    public static string GetHandover(FixedStringAppStringHandover.ID id) => Get(Category.Handover, (int)id);
    public static string GetHandover(int id) => Get(Category.Handover, id);

    public static string GetOption(FixedStringAppStringOption.ID id) => Get(Category.Option, (int)id);
    public static string GetOption(int id) => Get(Category.Option, id);

    public static string GetProfile(FixedStringAppStringProfile.ID id) => Get(Category.Profile, (int)id);
    public static string GetSupport(FixedStringAppStringSupport.ID id) => Get(Category.Support, (int)id);
    public static string GetSupport(int id) => Get(Category.Support, id);

    public static string GetTitle(FixedStringAppStringTitle.ID id) => Get(Category.Title, (int)id);
    public static string GetTitle(int id) => Get(Category.Title, id);

    public static string GetMypage(FixedStringAppStringMypage.ID id) => Get(Category.Mypage, (int)id);
    public static string GetMypage(int id) => Get(Category.Mypage, id);

    public static string GetScout(FixedStringAppStringScout.ID id) => Get(Category.Scout, (int)id);
    public static string GetScout(int id) => Get(Category.Scout, id);

    public static string GetTutorial(FixedStringAppStringTutorial.ID id) => Get(Category.Tutorial, (int)id);
    public static string GetTutorial(int id) => Get(Category.Tutorial, id);

    public static string GetChallenge(FixedStringAppStringChallenge.ID id) => Get(Category.Challenge, (int)id);
    public static string GetChallenge(int id) => Get(Category.Challenge, id);

    public static string GetRookie(FixedStringAppStringRookie.ID id) => Get(Category.Rookie, (int)id);
    public static string GetRookie(int id) => Get(Category.Rookie, id);

    public static string GetD_Music(FixedStringAppStringD_Music.ID id) => Get(Category.D_Music, (int)id);
    public static string GetD_Music(int id) => Get(Category.D_Music, id);

    public static string GetD_Error(FixedStringAppStringD_Error.ID id) => Get(Category.D_Error, (int)id);
    public static string GetD_Error(int id) => Get(Category.D_Error, id);

    public static string GetD_Push(int id) => Get(Category.D_Push, id);

    public static string GetEvent(FixedStringAppStringEvent.ID id) => Get(Category.Event, (int)id);
    public static string GetEvent(int id) => Get(Category.Event, id);

    public static string GetD_Challenge(FixedStringAppStringD_Challenge.ID id) => Get(Category.D_Challenge, (int)id);
    public static string GetD_Challenge(int id) => Get(Category.D_Challenge, id);

    public static string GetD_StoryEvent(FixedStringAppStringD_StoryEvent.ID id) => Get(Category.D_StoryEvent, (int)id);
    public static string GetD_StoryEvent(int id) => Get(Category.D_StoryEvent, id);

    public static string GetD_Event(FixedStringAppStringD_Event.ID id) => Get(Category.D_Event, (int)id);
    public static string GetD_Event(int id) => Get(Category.D_Event, id);

    public static string GetD_EventPointName(FixedStringAppStringD_EventPointName.ID id) =>
        Get(Category.D_EventPointName, (int)id);
    public static string GetD_EventPointName(int id) => Get(Category.D_EventPointName, id);

    public static string GetEtudeMain(FixedStringAppStringEtudeMain.ID id) => Get(Category.EtudeMain, (int)id);
    public static string GetEtudeMain(int id) => Get(Category.EtudeMain, id);

    public static string GetD_Emotion(int id) => Get(Category.D_Emotion, id);

    public static string GetD_Rival(FixedStringAppStringD_Rival.ID id) => Get(Category.D_Rival, (int)id);
    public static string GetD_Rival(int id) => Get(Category.D_Rival, id);

    public static string GetD_RivalText(FixedStringAppStringD_RivalText.ID id) => Get(Category.D_RivalText, (int)id);
    public static string GetD_RivalText(int id) => Get(Category.D_RivalText, id);

    public static string GetExchange(FixedStringAppStringExchange.ID id) => Get(Category.Exchange, (int)id);
    public static string GetExchange(int id) => Get(Category.Exchange, id);

    public static string GetD_VoiceText(FixedStringAppStringD_VoiceText.ID id) => Get(Category.D_VoiceText, (int)id);
    public static string GetD_VoiceText(int id) => Get(Category.D_VoiceText, id);

    public static string GetOutingSpotSel(FixedStringAppStringOutingSpotSel.ID id) => Get(Category.OutingSpotSel, (int)id);
    public static string GetOutingSpotSel(int id) => Get(Category.OutingSpotSel, id);

    public static string GetOutingMain(FixedStringAppStringOutingMain.ID id) => Get(Category.OutingMain, (int)id);
    public static string GetOutingMaint(int id) => Get(Category.OutingMain, id);

    public static string GetRevivalEventSel(FixedStringAppStringRevivalEventSel.ID id) => Get(Category.RevivalEventSel, (int)id);
    public static string GetRevivalEventSel(int id) => Get(Category.RevivalEventSel, id);

    public static string GetAnnivMain(FixedStringAppStringAnnivMain.ID id) => Get(Category.AnnivMain, (int)id);
    public static string GetAnnivMain(int id) => Get(Category.AnnivMain, id);

    private static string Get(Category category, int id) => FixedStringManager.Instance?.GetString(category, id);
}
