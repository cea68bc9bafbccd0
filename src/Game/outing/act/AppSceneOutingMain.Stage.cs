/*
 * Builds the stage of an act in Init, with yields that spread the work over several frames.
 * CreateControls makes the panels, CreateSpotObjects turns the downloaded lists into scene
 * objects, and DressCast completes m_timelineData with the cast and its textures.
 * OutingMainManager then receives all of it in OnInit, along with the figures from FlowData and
 * the event's gains. The two takers of taps are wired last and start switched off; ArmTapArea and
 * AskForTouch set their actions and switch them on.
 */
using System.Collections;
using K7.Engine.Graphics;
using K7.Engine.Input;
using Kind = K7.Game.OutingDownloadType;

namespace K7.Game;

// Behind the loading picture: panels, sounds, the set and the cast are made, a little in each frame.
public sealed partial class AppSceneOutingMain
{
    private const int SpotWithMoreLevels = 3;

    private SceneObject? m_spotAllObj;
    private OutingMainTapArea TapArea = null!;
    private TouchScreen TouchScreen = null!;

    /// <summary>The wagon on which the results are shown; nothing when its table didn't come.</summary>
    public SceneObject? spotResult { get; private set; }

    /// <summary>Whether both tables came, so that there is something to play.</summary>
    public bool HasSet => m_spotAllObj is not null && m_spotList != m_commonList;

    public AppCueSheet? appCueSheetDigest { get; private set; }

    public AppCueSheet? appCueSheetResult { get; private set; }

    public AppCueSheet? appCueSheetOuting { get; private set; }

    public AppCueSheet? appCueSheetBGM { get; private set; }

    public AppCueSheet? appCueSheetOutingMain { get; private set; }

    public Action? TapAreaDel { private get; set; }

    public Action? TouchScreenDel { private get; set; }

    public override IEnumerator Init()
    {
        AppBgmManager.PlayStop();
        StaticMenu.Instance?.BgOff();
        yield return SysString.LoadCategory(Categories);
        var controls = CreateControls();
        yield return AddSounds();

        var flow = FlowData();
        // A failed act counts no treasure, whatever getItemList holds.
        TresureCount = flow.IsClear ? getItemList.Count : 0;
        // The common lists go first, since the spot's objects may hang below panels made from
        // them. When the map's table is missing both are one list, and the test below keeps its
        // objects from being made twice.
        CreateSpotObjects(m_commonList, isCommon: true);
        if (m_spotList != m_commonList)
            CreateSpotObjects(m_spotList, isCommon: false);
        // This needs the objects just created, because it hands the figures for the results to the
        // balloons.
        yield return DressCast(controls, flow.IsClear);

        var gains = DigestInfo.EventInfo;
        OutingCtrlLinkSkillPanel.InnerOutingLinkSkill[] links =
        [
            .. digestDataDeckInfo.skillLinlList.Select(skill =>
                new OutingCtrlLinkSkillPanel.InnerOutingLinkSkill(DigestInfo.BasicInfo.attrType, skill, m_cast)),
        ];
        // Gains that are null count as 0: 30 link skill points without a season bonus make a
        // boostPoint of 30.
        yield return GetComponent<OutingMainManager>()!.OnInit(controls, flow, links, m_timelineData, new(
            boostPoint: (gains.eventLinkSkillPoint ?? 0) + (gains.seasonCharBonus ?? 0), gains.boostSetPoint ?? 0,
            gains.eventPointGet, gains.eventPointBefore, gains.eventPointAfter, SpotId));

        spotResult?.SetActive(false);
        // The lambdas read TapAreaDel and TouchScreenDel at each tap, so wiring once is enough and
        // later actions take effect by assignment alone.
        TapArea.tapArea.OnSilentTap(() => Tapped(TapAreaDel));
        TouchScreen.SetDelegate(() => Tapped(TouchScreenDel));
        TapAreaEnable(false);
        TouchScreenEnable(false);
    }

    /// <summary>
    /// Only the collider is switched. TapAreaDel stays set, so switching on again brings back the
    /// same action.
    /// </summary>
    public void TapAreaEnable(bool isOn) => TapArea.tapArea.GetComponent<BoxCollider>()!.Enabled = isOn;

    public void TouchScreenEnable(bool isOn)
    {
        TouchScreen.SetActive(isOn);
        if (isOn)
            TouchScreen.In();
        else
            TouchScreen.Off();
    }

    /// <summary>Lets an unseen tap anywhere do something; with nothing, taps go through again.</summary>
    public void ArmTapArea(Action? tapped)
    {
        TapAreaDel = tapped;
        TapAreaEnable(tapped is not null);
    }

    /// <summary>Asks for a touch, and takes one.</summary>
    public void AskForTouch(Action touched)
    {
        TouchScreenDel = () =>
        {
            // Clearing and switching off come before touched, which may itself call AskForTouch;
            // done afterwards, they would wipe out that new request.
            TouchScreenDel = null;
            TouchScreenEnable(false);
            touched();
        };
        TouchScreenEnable(true);
    }

    private static void Tapped(Action? action)
    {
        // Without an action the tap makes no click sound either.
        if (action is null)
            return;
        AppBasicCueSheet.ClickPlay();
        action();
    }

    /// <summary>
    /// The prefab must carry a T. If it doesn't, null is returned in spite of the type, and the
    /// failure shows only where the panel is first used.
    /// </summary>
    private static T Create<T>(string name, App.UI ui) where T : class =>
        AppUIManager.CreateInstance(Templates + name, ui, TagName).GetComponent<T>()!;

    private static Texture? SheetOf(int cardId) => Load<Texture>(SysPath.GetSdChr(cardId));

    private OutingCtrlManager CreateControls()
    {
        var controls = GetComponent<OutingCtrlManager>()!;
        controls.StartMask = Create<OutingCtrlStartMask>("OutingMain_StartMask", App.UI.Main);
        controls.StartMask.StartMask.On(null, false, false);
        // Without the table, or without a design for the event's season, SetStartMask isn't called
        // and the mask stays as created.
        if (m_startMasks?.startMaskDataList.Find(design => (int)design.season == m_event.season_type) is { } belts)
            controls.StartMask.SetStartMask(belts);
        controls.CtrlMain = Create<OutingCtrlMain>("OutingMain", App.UI.Main);
        // The link skill part sits on the same object as CtrlMain, so it can be fetched only after
        // that has been created.
        controls.LinkSkill = controls.CtrlMain.GetComponent<OutingCtrlLinkSkill>()!;
        controls.ResultClear = Create<OutingCtrlResultClear>("OutingMain_ResultClear", App.UI.Footer);
        controls.ResultFilure = Create<OutingCtrlResultFailure>("OutingMain_ResultFailure", App.UI.Footer);
        controls.CutIn = Create<OutingCtrlCutIn>("OutingMain_OutingCutin", App.UI.Footer);
        controls.Result = Create<OutingCtrlResult>("OutingMain_Result", App.UI.Footer);
        controls.Balloon = Create<OutingCtrlBalloon>("OutingMain_Balloon", App.UI.Footer);
        controls.ResultEvEnd = Create<OutingCtrlResult_EvEnd>("OutingMain_Result2", App.UI.Footer);
        TapArea = Create<OutingMainTapArea>("OutingMain_TapArea", App.UI.Fore);
        TouchScreen = AppUIManager.CreateInstance(TouchScreenPath, App.UI.Fore, TagName).GetComponent<TouchScreen>()!;
        return controls;
    }

    private IEnumerator AddSounds()
    {
        // One sheet is added per frame, so that no single frame bears them all.
        appCueSheetDigest = AppCueSheetManager.addCueSheetList(SysSound.GetDigestSe());
        yield return null;
        appCueSheetResult = AppCueSheetManager.addCueSheetList(SysSound.GeResultSe());
        yield return null;
        appCueSheetOuting = AppCueSheetManager.addCueSheetList(SysSound.GetOutingSe());
        yield return null;
        appCueSheetBGM = AppCueSheetManager.addCueSheetList(SysSound.GetBasicBgm());
        yield return null;
        // Only the timelines' table of sounds fetches the map's own sheet.
        if (m_timelineData.soundFile is not null)
            appCueSheetOutingMain = AppCueSheetManager.addCueSheetList(SysSound.GetOutingMainSe(m_outingMapId));
        yield return null;
    }

    private OutingMainManager.InnerOutingMainManager FlowData()
    {
        var (act, points) = (DigestInfo.BasicInfo, DigestInfo.Digest.Point);
        var isNewSpot = DigestInfo.Digest.OutingInfo.isNewOutingSpot;
        // The cast covers only the deck's points for the chosen boost; what the act gave is added
        // after it, so 1200 and 50 make 1250. More levels need a new spot, the third one, and a
        // program whose add_outing_level isn't 0; a program that isn't found counts as none.
        return new()
        {
            spot = (Sys.OutingSpot)SpotId,
            clearPoint = points.need,
            totalPoint = (long)digestDataDeckInfo.satisfyPoint[DigestInfo.PlayInfo.SelectedBoostNo] + points.gave,
            isNewSpot = isNewSpot,
            isAddACTLevel = isNewSpot && SpotId == SpotWithMoreLevels
                && SysMaster.GetProgramOutingObject(act.programId, act.id)?.add_outing_level is not (null or 0),
        };
    }

    private void CreateSpotObjects(List<OutingDownloadTypeListScriptableData> lists, bool isCommon)
    {
        // The order of the tables matters. A 3D panel must stand before the Link entries and the
        // footer panel before results with a parentPath, or their parent is still missing and they
        // are left out without a word.
        foreach (var (kind, file) in lists.SelectMany(list => list.dataList.Select(file => (list.type, file))))
        {
            // Link entries look for a node named like their enum member, such as Link_Obj, so
            // renaming a member breaks the search. A result with an empty parentPath goes straight
            // onto the footer.
            var made = kind switch
            {
                Kind.UIPanel_Main => On(App.UI.Main),
                Kind.UIPanel_3D => m_spotAllObj = On(App.UI.D3D),
                Kind.UIPanel_Footer => spotResult = On(App.UI.Footer),
                Kind.SpotAll_Result when file.parentPath == "" => On(App.UI.Footer),
                Kind.SpotAll_Result => Below(spotResult?.Find(file.parentPath)),
                Kind.Link_Spot or Kind.Link_Obj or Kind.Link_SdChr => Below(m_spotAllObj?.FindDeep(kind.ToString())),
                _ => null,
            };
            // Null stands for kinds that make no object, such as timeline files, and for entries
            // whose parent wasn't found.
            if (made is null)
                continue;
            if (file.objectName != "")
                made.Name = file.objectName;
            // Figures are listed in the order in which they are made. A spot's own Link_SdChr is
            // created but not listed among the main characters.
            if (kind == Kind.SpotAll_Result)
                m_timelineData.resultCharactorObjList.Add(made);
            else if (kind == Kind.Link_SdChr && isCommon)
                m_timelineData.mainCharactorObjList.Add(made);

            SceneObject On(App.UI ui) => AppUIManager.CreateInstance(file.resourcePath, ui, TagName);

            SceneObject? Below(SceneObject? parent) =>
                parent is null ? null : AppUIManager.CreateInstance(file.resourcePath, parent, TagName);
        }
    }

    /// <summary>For the results, two who will talk come first.</summary>
    private IEnumerator DressCast(OutingCtrlManager controls, bool isClear)
    {
        var (stage, talk) = (m_timelineData, controls.Balloon);
        (stage.outingTimelineAsset, stage.linkSdBalloon) = (m_outingMainSequence, controls.CtrlMain.LinkSdBalloon);
        (stage.outindId, stage.outingSpot) = (m_outingMapId, (Sys.OutingSpot)SpotId);
        (stage.charaIdList, stage.cardIdList) = ([.. CharaIds], [.. m_cast.Select(member => member.cardId)]);
        talk.SetCharactorSdScript(stage.resultCharactorObjList);
        // Who talks is decided only for a cleared act, and before IsConversation is read for the
        // result textures below.
        if (isClear)
            talk.ConversationDecision(m_event.event_id, stage.cardIdList);
        foreach (var cardId in stage.cardIdList)
        {
            // A sheet that doesn't load is added as null, so entry 2 still belongs to the third
            // card.
            stage.mainTextureList.Add(SheetOf(cardId));
            yield return null;
        }
        // The conversation gets a copy of the card ids, so reordering them for the results can't
        // disturb the cast's order in stage.cardIdList.
        stage.resultTextureList.AddRange(
            (talk.IsConversation ? talk.GetConversationCardList([.. stage.cardIdList]) : stage.cardIdList).Select(SheetOf));
    }
}
