// A text that isn't loaded is null. Labels and SysString.Format take that as empty, so no caller has to ask.
#nullable disable annotations
using TovarLib;

namespace K7.Game;

/// <summary>One getter for each category that more than its own screen reads.</summary>
public static partial class SysString
{
    public static string GetActing(FixedStringAppStringActing.ID id) => Get(FixedStringAppCategory.ID.Acting, (int)id);
    public static string GetActing(int id) => Get(FixedStringAppCategory.ID.Acting, id);

    public static string GetCommon(FixedStringAppStringCmn.ID id) => Get(FixedStringAppCategory.ID.Cmn, (int)id);
    public static string GetCommon(int id) => Get(FixedStringAppCategory.ID.Cmn, id);

    public static string GetDialog(FixedStringAppStringDialog.ID id) => Get(FixedStringAppCategory.ID.Dialog, (int)id);
    public static string GetDialog(int id) => Get(FixedStringAppCategory.ID.Dialog, id);

    public static string GetDigestUnitSel(FixedStringAppStringDigestUnitSel.ID id) => Get(FixedStringAppCategory.ID.DigestUnitSel, (int)id);
    public static string GetDigestUnitSel(int id) => Get(FixedStringAppCategory.ID.DigestUnitSel, id);

    public static string GetStoryMain(FixedStringAppStringStoryMain.ID id) => Get(FixedStringAppCategory.ID.StoryMain, (int)id);
    public static string GetStoryMain(int id) => Get(FixedStringAppCategory.ID.StoryMain, id);

    public static string GetStory(FixedStringAppStringStory.ID id) => Get(FixedStringAppCategory.ID.Story, (int)id);
    public static string GetStory(int id) => Get(FixedStringAppCategory.ID.Story, id);

    public static string GetFriend(FixedStringAppStringFriend.ID id) => Get(FixedStringAppCategory.ID.Friend, (int)id);
    public static string GetFriend(int id) => Get(FixedStringAppCategory.ID.Friend, id);

    public static string GetMember(FixedStringAppStringMember.ID id) => Get(FixedStringAppCategory.ID.Member, (int)id);
    public static string GetMember(int id) => Get(FixedStringAppCategory.ID.Member, id);

    public static string GetD_LastName(FixedStringAppStringD_LastName.ID id) => Get(FixedStringAppCategory.ID.D_LastName, (int)id);
    public static string GetD_LastName(int id) => Get(FixedStringAppCategory.ID.D_LastName, id);

    public static string GetD_FirstName(FixedStringAppStringD_FirstName.ID id) => Get(FixedStringAppCategory.ID.D_FirstName, (int)id);
    public static string GetD_FirstName(int id) => Get(FixedStringAppCategory.ID.D_FirstName, id);

    public static string GetD_CardName(FixedStringAppStringD_CardName.ID id) => Get(FixedStringAppCategory.ID.D_CardName, (int)id);
    public static string GetD_CardName(int id) => Get(FixedStringAppCategory.ID.D_CardName, id);

    public static string GetD_LinkSkill(FixedStringAppStringD_LinkSkili.ID id) => Get(FixedStringAppCategory.ID.D_LinkSkili, (int)id);
    public static string GetD_LinkSkill(int id) => Get(FixedStringAppCategory.ID.D_LinkSkili, id);

    public static string GetD_Program(FixedStringAppStringD_Program.ID id) => Get(FixedStringAppCategory.ID.D_Program, (int)id);
    public static string GetD_Program(int id) => Get(FixedStringAppCategory.ID.D_Program, id);

    public static string GetD_Performance(FixedStringAppStringD_Performance.ID id) => Get(FixedStringAppCategory.ID.D_Performance, (int)id);
    public static string GetD_Performance(int id) => Get(FixedStringAppCategory.ID.D_Performance, id);

    public static string GetD_StoryIllust(FixedStringAppStringD_StoryIllust.ID id) => Get(FixedStringAppCategory.ID.D_StoryIllust, (int)id);
    public static string GetD_StoryIllust(int id) => Get(FixedStringAppCategory.ID.D_StoryIllust, id);

    public static string GetD_StoryBack(FixedStringAppStringD_StoryBack.ID id) => Get(FixedStringAppCategory.ID.D_StoryBack, (int)id);
    public static string GetD_StoryBack(int id) => Get(FixedStringAppCategory.ID.D_StoryBack, id);

    public static string GetD_Scout(FixedStringAppStringD_Scout.ID id) => Get(FixedStringAppCategory.ID.D_Scout, (int)id);
    public static string GetD_Scout(int id) => Get(FixedStringAppCategory.ID.D_Scout, id);

    public static string GetItem(FixedStringAppStringD_Item.ID id) => Get(FixedStringAppCategory.ID.D_Item, (int)id);
    public static string GetItem(int id) => Get(FixedStringAppCategory.ID.D_Item, id);

    public static string GetD_Lesson(FixedStringAppStringD_Lesson.ID id) => Get(FixedStringAppCategory.ID.D_Lesson, (int)id);
    public static string GetD_Lesson(int id) => Get(FixedStringAppCategory.ID.D_Lesson, id);

    public static string GetD_MissionName(FixedStringAppStringD_Mission.ID id) => Get(FixedStringAppCategory.ID.D_Mission, (int)id);
    public static string GetD_MissionName(int id) => Get(FixedStringAppCategory.ID.D_Mission, id);

    public static string GetItemText(FixedStringAppStringD_ItemText.ID id) => Get(FixedStringAppCategory.ID.D_ItemText, (int)id);
    public static string GetItemText(int id) => Get(FixedStringAppCategory.ID.D_ItemText, id);

    public static string GetD_Title(FixedStringAppStringD_Title.ID id) => Get(FixedStringAppCategory.ID.D_Title, (int)id);
    public static string GetD_Title(int id) => Get(FixedStringAppCategory.ID.D_Title, id);

    public static string GetD_ScoutText(FixedStringAppStringD_ScoutText.ID id) => Get(FixedStringAppCategory.ID.D_ScoutText, (int)id);
    public static string GetD_ScoutText(int id) => Get(FixedStringAppCategory.ID.D_ScoutText, id);

    public static string GetD_Flavor(FixedStringAppStringD_Flavor.ID id) => Get(FixedStringAppCategory.ID.D_Flavor, (int)id);
    public static string GetD_Flavor(int id) => Get(FixedStringAppCategory.ID.D_Flavor, id);

    public static string GetD_LeadSkill(FixedStringAppStringD_LeadSkill.ID id) => Get(FixedStringAppCategory.ID.D_LeadSkill, (int)id);
    public static string GetD_LeadSkill(int id) => Get(FixedStringAppCategory.ID.D_LeadSkill, id);

    public static string GetD_LeadSkill_Text(FixedStringAppStringD_LeadSkill_Text.ID id) => Get(FixedStringAppCategory.ID.D_LeadSkill_Text, (int)id);
    public static string GetD_LeadSkill_Text(int id) => Get(FixedStringAppCategory.ID.D_LeadSkill_Text, id);

    public static string GetD_AdlibSkill(FixedStringAppStringD_AdlibSkill.ID id) => Get(FixedStringAppCategory.ID.D_AdlibSkill, (int)id);
    public static string GetD_AdlibSkill(int id) => Get(FixedStringAppCategory.ID.D_AdlibSkill, id);

    public static string GetD_AdlibSkill_Text(FixedStringAppStringD_AdlibSkill_Text.ID id) => Get(FixedStringAppCategory.ID.D_AdlibSkill_Text, (int)id);
    public static string GetD_AdlibSkill_Text(int id) => Get(FixedStringAppCategory.ID.D_AdlibSkill_Text, id);

    public static string GetD_LinkSkillText(FixedStringAppStringD_LinkSkill_Text.ID id) => Get(FixedStringAppCategory.ID.D_LinkSkill_Text, (int)id);
    public static string GetD_LinkSkillText(int id) => Get(FixedStringAppCategory.ID.D_LinkSkill_Text, id);

    public static string GetD_StoryMini(FixedStringAppStringD_StoryMini.ID id) => Get(FixedStringAppCategory.ID.D_StoryMini, (int)id);
    public static string GetD_StoryMini(int id) => Get(FixedStringAppCategory.ID.D_StoryMini, id);

    public static string GetD_RookieText(FixedStringAppStringD_RookieText.ID id) => Get(FixedStringAppCategory.ID.D_RookieText, (int)id);
    public static string GetD_RookieText(int id) => Get(FixedStringAppCategory.ID.D_RookieText, id);

    public static string GetLessonMain(FixedStringAppStringLessonMain.ID id) => Get(FixedStringAppCategory.ID.LessonMain, (int)id);
    public static string GetLessonMain(int id) => Get(FixedStringAppCategory.ID.LessonMain, id);

    public static string GetShop(FixedStringAppStringShop.ID id) => Get(FixedStringAppCategory.ID.Shop, (int)id);
    public static string GetShop(int id) => Get(FixedStringAppCategory.ID.Shop, id);

    public static string GetMenu(FixedStringAppStringMenu.ID id) => Get(FixedStringAppCategory.ID.Menu, (int)id);
    public static string GetMenu(int id) => Get(FixedStringAppCategory.ID.Menu, id);

    public static string GetTitleList(FixedStringAppStringTitleList.ID id) => Get(FixedStringAppCategory.ID.TitleList, (int)id);
    public static string GetTitleList(int id) => Get(FixedStringAppCategory.ID.TitleList, id);

    public static string GetItemList(FixedStringAppStringItemList.ID id) => Get(FixedStringAppCategory.ID.ItemList, (int)id);
    public static string GetItemList(int id) => Get(FixedStringAppCategory.ID.ItemList, id);

    public static string GetHandover(FixedStringAppStringHandover.ID id) => Get(FixedStringAppCategory.ID.Handover, (int)id);
    public static string GetHandover(int id) => Get(FixedStringAppCategory.ID.Handover, id);

    public static string GetOption(FixedStringAppStringOption.ID id) => Get(FixedStringAppCategory.ID.Option, (int)id);
    public static string GetOption(int id) => Get(FixedStringAppCategory.ID.Option, id);

    public static string GetSupport(FixedStringAppStringSupport.ID id) => Get(FixedStringAppCategory.ID.Support, (int)id);
    public static string GetSupport(int id) => Get(FixedStringAppCategory.ID.Support, id);

    public static string GetTitle(FixedStringAppStringTitle.ID id) => Get(FixedStringAppCategory.ID.Title, (int)id);
    public static string GetTitle(int id) => Get(FixedStringAppCategory.ID.Title, id);

    public static string GetMypage(FixedStringAppStringMypage.ID id) => Get(FixedStringAppCategory.ID.Mypage, (int)id);
    public static string GetMypage(int id) => Get(FixedStringAppCategory.ID.Mypage, id);

    public static string GetScout(FixedStringAppStringScout.ID id) => Get(FixedStringAppCategory.ID.Scout, (int)id);
    public static string GetScout(int id) => Get(FixedStringAppCategory.ID.Scout, id);

    public static string GetTutorial(FixedStringAppStringTutorial.ID id) => Get(FixedStringAppCategory.ID.Tutorial, (int)id);
    public static string GetTutorial(int id) => Get(FixedStringAppCategory.ID.Tutorial, id);

    public static string GetChallenge(FixedStringAppStringChallenge.ID id) => Get(FixedStringAppCategory.ID.Challenge, (int)id);
    public static string GetChallenge(int id) => Get(FixedStringAppCategory.ID.Challenge, id);

    public static string GetRookie(FixedStringAppStringRookie.ID id) => Get(FixedStringAppCategory.ID.Rookie, (int)id);
    public static string GetRookie(int id) => Get(FixedStringAppCategory.ID.Rookie, id);

    public static string GetD_Music(FixedStringAppStringD_Music.ID id) => Get(FixedStringAppCategory.ID.D_Music, (int)id);
    public static string GetD_Music(int id) => Get(FixedStringAppCategory.ID.D_Music, id);

    public static string GetD_Error(FixedStringAppStringD_Error.ID id) => Get(FixedStringAppCategory.ID.D_Error, (int)id);
    public static string GetD_Error(int id) => Get(FixedStringAppCategory.ID.D_Error, id);

    public static string GetD_Push(int id) => Get(FixedStringAppCategory.ID.D_Push, id);

    public static string GetEvent(FixedStringAppStringEvent.ID id) => Get(FixedStringAppCategory.ID.Event, (int)id);
    public static string GetEvent(int id) => Get(FixedStringAppCategory.ID.Event, id);

    public static string GetD_Challenge(FixedStringAppStringD_Challenge.ID id) => Get(FixedStringAppCategory.ID.D_Challenge, (int)id);
    public static string GetD_Challenge(int id) => Get(FixedStringAppCategory.ID.D_Challenge, id);

    public static string GetD_StoryEvent(FixedStringAppStringD_StoryEvent.ID id) => Get(FixedStringAppCategory.ID.D_StoryEvent, (int)id);
    public static string GetD_StoryEvent(int id) => Get(FixedStringAppCategory.ID.D_StoryEvent, id);

    public static string GetD_Event(FixedStringAppStringD_Event.ID id) => Get(FixedStringAppCategory.ID.D_Event, (int)id);
    public static string GetD_Event(int id) => Get(FixedStringAppCategory.ID.D_Event, id);

    public static string GetD_EventPointName(FixedStringAppStringD_EventPointName.ID id) => Get(FixedStringAppCategory.ID.D_EventPointName, (int)id);
    public static string GetD_EventPointName(int id) => Get(FixedStringAppCategory.ID.D_EventPointName, id);

    public static string GetD_Rival(FixedStringAppStringD_Rival.ID id) => Get(FixedStringAppCategory.ID.D_Rival, (int)id);
    public static string GetD_Rival(int id) => Get(FixedStringAppCategory.ID.D_Rival, id);

    public static string GetD_RivalText(FixedStringAppStringD_RivalText.ID id) => Get(FixedStringAppCategory.ID.D_RivalText, (int)id);
    public static string GetD_RivalText(int id) => Get(FixedStringAppCategory.ID.D_RivalText, id);

    public static string GetExchange(FixedStringAppStringExchange.ID id) => Get(FixedStringAppCategory.ID.Exchange, (int)id);
    public static string GetExchange(int id) => Get(FixedStringAppCategory.ID.Exchange, id);

    public static string GetD_VoiceText(FixedStringAppStringD_VoiceText.ID id) => Get(FixedStringAppCategory.ID.D_VoiceText, (int)id);
    public static string GetD_VoiceText(int id) => Get(FixedStringAppCategory.ID.D_VoiceText, id);

    public static string GetOutingSpotSel(FixedStringAppStringOutingSpotSel.ID id) => Get(FixedStringAppCategory.ID.OutingSpotSel, (int)id);
    public static string GetOutingSpotSel(int id) => Get(FixedStringAppCategory.ID.OutingSpotSel, id);

    public static string GetOutingMain(FixedStringAppStringOutingMain.ID id) => Get(FixedStringAppCategory.ID.OutingMain, (int)id);
    public static string GetOutingMaint(int id) => Get(FixedStringAppCategory.ID.OutingMain, id);

    public static string GetRevivalEventSel(FixedStringAppStringRevivalEventSel.ID id) => Get(FixedStringAppCategory.ID.RevivalEventSel, (int)id);
    public static string GetRevivalEventSel(int id) => Get(FixedStringAppCategory.ID.RevivalEventSel, id);

    public static string GetAnnivMain(FixedStringAppStringAnnivMain.ID id) => Get(FixedStringAppCategory.ID.AnnivMain, (int)id);
    public static string GetAnnivMain(int id) => Get(FixedStringAppCategory.ID.AnnivMain, id);

    private static string Get(FixedStringAppCategory.ID category, int id) => FixedStringManager.Instance?.GetString(category, id);
}
