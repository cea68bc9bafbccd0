/*
 * Runs the first screen of a small event. DownloadPage requests the dialog, the blank banner and
 * the list of members; once the list is there, ChooseChara picks a member and requests their card
 * and voices. InitPage passes that choice to the page, and OnUnloadResource gives back the sound
 * sheets.
 */
namespace K7.Game;

/// <summary>The first screen of a small event. Each visit meets one of its members by chance.</summary>
public sealed class SubSceneEventTopPetit(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Petit")
{
    private const string PathCharaData = "ScriptableObject/EventTop/PetitEventChara.asset";

    /// <summary>
    /// Stays null when the list has no sheet for this event or the sheet has no members; the page
    /// then shows nobody.
    /// </summary>
    private EventTopPetitCharaData? m_charaData;

    protected override FixedStringAppCategory.ID[] stringIdList => TextsWithoutProgram;

    public override void OnUnloadResource()
    {
        base.OnUnloadResource();
        // Removes the sheets that the voice button may have added while the page was up.
        foreach (var voice in m_charaData?.SpokenVoices ?? [])
            AppCueSheetManager.removeCueSheet(voice.CueSheet);
    }

    public override void OnRefresh() => (m_main as EventTopPetitMain)?.OnRefresh(m_mEvent);

    protected override void DownloadPage()
    {
        SysDownload.CreateDialogResult_Petit(Tag);
        EventTopPetitBanner.DownloadBlankBanner();
        AppResourceManager.Download(PathCharaData, Tag, _ => ChooseChara());
    }

    protected override void InitPage() => CreatePage<EventTopPetitMain>().Init(m_mEvent, m_subTutorial, m_charaData);

    private void ChooseChara()
    {
        var sheet = AppResourceManager.Load<EventTopPetitScriptableObject>(PathCharaData, Tag)?.charaDataLsit
            .Find(row => row.eventId == m_mEvent.event_id);
        // The pattern turns away a missing sheet, a null list and an empty one, so the random pick
        // below has at least one member.
        if (sheet?.eventTopPetitCharaDataList is not [_, ..] members)
            return;
        // Next leaves out its upper bound: with 3 members it gives 0, 1 or 2, each equally likely.
        m_charaData = members[AppRandom.Shared.Next(members.Count)];
        SysDownload.Download(SysPath.GetCard20(m_charaData.cardId), Tag);
        foreach (var voice in m_charaData.SpokenVoices)
            SysDownload.Download([$"Sound/{voice.Type}/{voice.CueSheet}.acb", $"Sound/{voice.Type}/{voice.CueSheet}.awb"], Tag);
    }
}
