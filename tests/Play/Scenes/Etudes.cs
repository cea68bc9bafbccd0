/*
 * Plays etudes on answers put straight into the request store. Open serves the plain cases: it
 * narrows the master's moods to one, has Act build the act, and passes it with a reply to Prepare,
 * which loads the scene and runs its Init; UpdateStart then sets it going. The special scenes call
 * Act and Prepare themselves, to alter the act or to put something else on the stage. Moods, cards
 * and event points are shared state, so Open restores the moods in a finally block, and Act leaves
 * a Stagehand the action that restores the player.
 */
using K7.Api;
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Game;
using static K7.Game.AppSceneEtudeMain;
using static K7.Game.EtudeMainFlux;
using static K7.Game.Sys.AttrType;

namespace K7.Play.Scenes;

/// <summary>
/// Etudes as if the server had just answered, in all the ways that play reaches only by luck. 10,000 points win, and the gauge
/// ends at 30,000.
/// </summary>
public static class Etudes
{
    /// <summary>
    /// Held is the player's event points before the act. Act adds the gain to it for the total
    /// afterwards.
    /// </summary>
    private const int EventId = 301, Held = 12_345;

    // Their numbers in the world
    private const int Confusion = 4, Cheek = 5, Alarm = 6, Bravado = 7, Parting = 8, Hope = 9;

    /// <summary>
    /// The first five make up the unit as cards 1 to 5, and the last is the guest. Each needs a
    /// card with an ad lib skill, or CardOf throws.
    /// </summary>
    private static readonly int[] Members = [11, 1, 13, 21, 31, 12];
    /// <summary>
    /// The index is the number of marks, from 0 to 3. They divide the way from 10,000 to 30,000
    /// evenly: two marks make three steps of 6,666 and a bit, hence 16,666 and 23,333.
    /// </summary>
    private static readonly int[][] Marks = [[], [20_000], [16_666, 23_333], [15_000, 20_000, 25_000]];

    public static void EtudeComedyLost(Driver driver) => Open(driver, Comedy, 6200, marks: 1);

    /// <summary>
    /// Exactly the points needed, which Act already counts as a win: the gain is 10,000 / 20 = 500.
    /// </summary>
    public static void EtudeComedyWon(Driver driver) =>
        Open(driver, Comedy, 10_000, marks: 1, AdlibSkill.Lead, links: 1, boost: 120);

    public static void EtudeComedyGreat(Driver driver) =>
        Open(driver, Comedy, 30_000, marks: 3, AdlibSkill.Set, links: 3, "2", 120);

    /// <summary>
    /// One point below the need, so Act gives no event points.
    /// </summary>
    public static void EtudeActionLost(Driver driver) => Open(driver, Sys.AttrType.Action, 9999, marks: 2, links: 4);

    /// <summary>
    /// 24,000 lies beyond both marks, 16,666 and 23,333, but short of the gauge's end.
    /// </summary>
    public static void EtudeActionOverAct(Driver driver) =>
        Open(driver, Sys.AttrType.Action, 24_000, marks: 2, AdlibSkill.Guest, links: 2, "1.6");

    /// <summary>
    /// The score goes 11,000 past the end of the gauge.
    /// </summary>
    public static void EtudeActionGreat(Driver driver) => Open(driver, Sys.AttrType.Action, 41_000, marks: 1, factor: "2");

    public static void EtudeSeriousLost(Driver driver) => Open(driver, Serious, 0, marks: 3);

    /// <summary>
    /// The score falls exactly on the second of the three marks.
    /// </summary>
    public static void EtudeSeriousOverAct(Driver driver) => Open(driver, Serious, 20_000, marks: 3, factor: "1.5", boost: 60);

    public static void EtudeSeriousGreat(Driver driver) => Open(driver, Serious, 30_000, marks: 2, factor: "2");

    /// <summary>
    /// The scenes from here on ask for a mood by its number. It must belong to the kind of acting
    /// passed with it, because Open looks for a row that matches both.
    /// </summary>
    public static void EtudeConfusionLost(Driver driver) => Open(driver, Comedy, 6200, marks: 1, mood: Confusion);

    public static void EtudeConfusionGreat(Driver driver) => Open(driver, Comedy, 30_000, marks: 1, mood: Confusion);

    public static void EtudeCheekLost(Driver driver) => Open(driver, Comedy, 6200, marks: 1, mood: Cheek);

    public static void EtudeCheekGreat(Driver driver) => Open(driver, Comedy, 30_000, marks: 1, mood: Cheek);

    public static void EtudeAlarmLost(Driver driver) => Open(driver, Sys.AttrType.Action, 6200, marks: 1, mood: Alarm);

    public static void EtudeAlarmGreat(Driver driver) => Open(driver, Sys.AttrType.Action, 30_000, marks: 1, mood: Alarm);

    public static void EtudeBravadoLost(Driver driver) => Open(driver, Sys.AttrType.Action, 6200, marks: 1, mood: Bravado);

    public static void EtudeBravadoGreat(Driver driver) => Open(driver, Sys.AttrType.Action, 30_000, marks: 1, mood: Bravado);

    public static void EtudePartingLost(Driver driver) => Open(driver, Serious, 6200, marks: 1, mood: Parting);

    public static void EtudePartingGreat(Driver driver) => Open(driver, Serious, 30_000, marks: 1, mood: Parting);

    public static void EtudeHopeLost(Driver driver) => Open(driver, Serious, 6200, marks: 1, mood: Hope);

    public static void EtudeHopeGreat(Driver driver) => Open(driver, Serious, 30_000, marks: 1, mood: Hope);

    /// <summary>No mood, no marks, a gauge that ends before a win, and a chance bonus without cards.</summary>
    public static void EtudeAmiss(Driver driver)
    {
        // The score of 9000 passes the gauge's end, set to 8000 below, and still misses the 10,000
        // needed. Open isn't used, since it would look for a mood of kind 0.
        var act = Act(0, 9000, AdlibSkill.None, links: 0);
        act.Etude.Point.max = 8000;
        Prepare(driver, act, new() { tipping_flag = 1 }).UpdateStart();
    }

    /// <summary>In a program that has no etudes: no place, no music, and rivals without a name or a last word.</summary>
    public static void EtudeUnstaged(Driver driver)
    {
        // Act sets the program to the event's own number, so it is replaced afterwards, and before
        // Prepare loads anything by it.
        var act = Act(Comedy, 6200, AdlibSkill.None, links: 0);
        act.BasicInfo.programId = 101;
        // Its data set is meant to be missing, so whoever plays doesn't hear of that.
        var (writer, dataSet) = (Log.Writer, SysString.Format(EtudeDataSet.PathAsset, act.BasicInfo.programId));
        // Drops the lines that name the missing data set and passes the others on to the former
        // writer, so other troubles are still heard.
        Log.Writer = line =>
        {
            if (!line.Contains(dataSet, StringComparison.Ordinal))
                writer(line);
        };
        // The writer is shared by the whole program, so it is put back even when the set-up throws
        // or a wait fails.
        try
        {
            Prepare(driver, act, new()).UpdateStart();
        }
        finally
        {
            Log.Writer = writer;
            Log.Forget();
        }
    }

    /// <summary>The cards after a change in which none is like another, which four icons never give.</summary>
    public static void EtudeChanceUnmatched(Driver driver)
    {
        // UpdateStart isn't called: the scene is set up as a background, and the table is driven
        // by hand below.
        Prepare(driver, Act(Comedy, 10_000, AdlibSkill.None, links: 0),
            new() { tipping_flag = 1, tipping_chara_icon_list = [1, 1, 1, 1, 1] });
        // Stores the answer to a change without a request being made. It goes in before the row is
        // set up, so that the new icons are there when the cards turn.
        SysRequest.Store.Accept(enApiType.TippingChange, new Api.Tipping.Change.Response.Root
        {
            body = new() { tipping_chara_icon_list = [9, 2, 4, 3, 1] },
        }, null);
        var table = AppUIManager.CreateInstance(EtudeChanceManager.PathMain, App.UI.Main, TagName);
        var row = table.GetComponentInChildren<EtudeChanceCardIconGroup>()!;
        AnimatorHelper.Get(table.Find("Table"))!.Play("On");
        row.Setting(row, null);
        // Each step begins when the one before reports its end: the cards go out, come in again,
        // and then all open with their shine.
        row.Out(() => row.Run(row.InContinue(() => row.Open(row.iconShine), all: true)));
    }

    /// <summary>The points of the cards have reached two rewards.</summary>
    public static void EtudeChanceRewards(Driver driver)
    {
        Prepare(driver, Act(Comedy, 10_000, AdlibSkill.None, links: 0), new());
        // Both thresholds lie below the player's event points, which Act puts at 12,345 + 500 =
        // 12,845 for this score.
        ItemEventInfoObject[] rewards = [Coins(1500), Coins(12_000)];
        SysRequest.Store.Accept(enApiType.TippingChange, new Api.Tipping.Change.Response.Root
        {
            body = new() { event_point_achievement = new() { item_event_info = rewards } },
        }, null);
        new EtudeChanceDialogAchivement(TagName) { EventId = EventId }.In(null);

        static ItemEventInfoObject Coins(int reached) =>
            new() { type = (int)Sys.ItemType.Coin, num = 500, min_event_point = reached };
    }

    /// <summary>The etude's scene lends its stage. The rival's act is switched off.</summary>
    public static void EtudePreview(Driver driver)
    {
        // The scene is prepared but not started, so the etude itself doesn't play under the
        // preview.
        var scene = Prepare(driver, Act(Comedy, 10_000, AdlibSkill.None, links: 0), new());
        // Loaded ahead of the preview's other assets, because its records name the sound sheets to
        // download.
        var voices = AppResourceManager.Load<FluxVoiceScriptableObject>(Path_Asset_Voice, TagName)!;
        // A sheet's name is completed with the number of the character who speaks. Several lines
        // can come to the same sheet, so Distinct keeps it from being asked for twice.
        SysDownload.Download(voices.Records.SelectMany(line =>
            TimelineFiles.OfSheet("Sound/" + SysString.Format(line.cueSheet, line.charaNumber), true)).Distinct(), TagName);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the voices of the preview");
        // The etude's own manager has to leave the stage before the preview's takes over the same
        // figures.
        FluxManager.Instance!.Remove();
        driver.Play(0.1);

        var preview = new SceneObject("Preview", scene.Object).AddComponent<EtudeFluxManager>();
        preview.m_messageInfoFile = AppResourceManager.Load<FluxMessageInfoScriptableObject>(Path_Asset_MessageInfo, TagName);
        preview.m_messageDataFile = AppResourceManager.Load<FluxMessageDataScriptableObject>(Path_Asset_Message, TagName);
        preview.m_emoIconFile = AppResourceManager.Load<FluxEmoIconScriptableObject>(Path_Asset_EmoIcon, TagName);
        preview.m_soundFile = AppResourceManager.Load<FluxSoundScriptableObject>(Path_Asset_Se, TagName);
        preview.m_voiceFile = voices;
        // These are looked up by path among the objects on the stage, so Prepare must have
        // finished Init by now.
        preview.m_charactorObjs = [ScenePath.Find("SdChr01"), ScenePath.Find("SdChr02"), ScenePath.Find("SdChr03")];
        preview.m_linkBalloonObj = ScenePath.Find("EtudeMain/Link_Balloon");
        preview.m_sequenceList =
        [
            Entry(CommonPath("Cam", "010_AllIn"), CommonPath("MyChr01", "010_AllIn"), CommonPath("EnmChr02", "010_AllIn")),
            Entry(ActPath("EnmChr02", 1, 1, ResultType.Lose), CommonPath("Cam", "021_EnmEtude")),
            new() { m_comment = "nothing to play" },
            Entry(ActPath("MyChr01", 1, 1, ResultType.Win), CommonPath("Cam", "031_MyEtude")),
        ];
        // Index 1 is the rival's act in the list above. An entry put in before it would move the
        // switch to another act.
        preview.m_sequenceList[1].m_play = false;

        EtudeFluxManager.SequenceInfo Entry(string main, params string[] others) =>
            new() { m_mainSequence = Make(main), m_subSequenceList = Array.ConvertAll(others, Make) };

        // The result is null when the prefab has no Sequence, and goes into the entry like that.
        Sequence? Make(string path) => AppUIManager.CreateInstance(path, preview.Object, TagName).GetComponent<Sequence>();
    }

    /// <summary>
    /// Unlike the card lookup of the digests, this passes over cards without an ad lib skill, and
    /// throws if no card is left.
    /// </summary>
    private static int CardOf(int member) =>
        SysMaster.Instance.m_card!.Last(card => card.chara_id == member && card.skill_adlib_id is not null).card_id;

    private static void Open(Driver driver, Sys.AttrType acting, int score, int marks, AdlibSkill adlibs = AdlibSkill.None,
        int links = 0, string? factor = null, int? boost = null, int? mood = null)
    {
        // The first of its kind, unless another is asked for; the dice would choose among all.
        var (master, moods) = (SysMaster.Instance, SysMaster.Instance.m_etude_emotion!);
        // Without a mood, the first row of that kind of acting is taken. If no row fits, First
        // throws before the assignment, so the table stays whole.
        master.m_etude_emotion =
            [moods.First(row => row.attr_type == (int)acting && (mood is null || row.etude_emotion_id == mood))];
        // The narrowed table has to last until UpdateStart has returned, and the full one must
        // come back even on failure, or later etudes would know a single mood.
        try
        {
            Prepare(driver, Act(acting, score, adlibs, links), new()
            {
                over_act_list = Marks[marks],
                over_act_coefficient = factor,
                boost_event_point = boost,
            }).UpdateStart();
        }
        finally
        {
            master.m_etude_emotion = moods;
        }
    }

    private static DigestData.Info Act(Sys.AttrType acting, int score, AdlibSkill adlibs, int links)
    {
        // A lost act gains nothing, a won one a twentieth of its score in whole points: 9999 gives
        // 0, and 24,000 gives 1200.
        var (user, gain) = (SysUser.Instance, score < 10_000 ? 0 : score / 20);
        // Read before the player is changed below, since the Strike action puts back exactly these
        // two.
        var before = (user.u_card, user.u_event);
        AppUIManager.CreateInstance(App.UI.Back, Gallery.Tag).AddComponent<Stagehand>().Strike =
            () => (user.u_card, user.u_event) = before;
        user.u_card =
            [.. Members.Select((member, i) => new UCardObject { card_no = i + 1, card_id = CardOf(member), card_level = 1 })];
        // The player already stands at the totals after the act, while the act keeps those before
        // it. A score of 24,000 gives 13,545 against 12,345, and 2100 remaining against 900.
        user.u_event =
            [new() { event_id = EventId, event_point = (uint)(Held + gain), remaining_event_point = (uint)(900 + gain) }];
        // The ad libs are tested flag by flag, so a value that holds both turns on the lead's and
        // the guest's.
        var act = new DigestData.Info();
        (act.BasicInfo.programId, act.BasicInfo.id, act.BasicInfo.attrType) = (EventId, 1, (int)acting);
        (act.PlayInfo.SelectedDeckNo, act.PlayInfo.SelectedBoostNo) = (1, 1);
        (act.EventInfo.eventId, act.EventInfo.eventPointBefore, act.Etude.EventInfo.remainingPoint) = (EventId, Held, 900);
        (act.Etude.Point.need, act.Etude.Point.max) = (10_000, 30_000);
        (act.Etude.EventInfo.adlibLead, act.Etude.EventInfo.adlibGuest) =
            (adlibs.HasFlag(AdlibSkill.Lead), adlibs.HasFlag(AdlibSkill.Guest));
        // The added points are filled in whatever adlibs says; the two flags above are what tell
        // the cases apart.
        var (rivals, points) = (act.Etude.BasicInfo, act.Etude.DeckPoint[1] = new());
        (rivals.rivalLeader, rivals.rivalMob1, rivals.rivalMob2) = ("045_001", "071_001", "074_001");
        (rivals.rivalMob3, rivals.rivalMob4, rivals.rivalMob5) = ("077_001", "080_001", "047_001");
        (points.addPointLead[1], points.addPointGuest[1]) = (1500.9, 980);
        act.DeckInfo[1] = Digests.Unit(score, links);
        return act;
    }

    private static AppSceneEtudeMain Prepare(Driver driver, DigestData.Info act, Api.Etude.Start.Response.Main reply)
    {
        // The reply must be in the store before the scene is created, for no server answers here.
        SysRequest.Store.Accept(enApiType.EtudeStart, new Api.Etude.Start.Response.Root { body = reply }, null);
        var scene = AppUIManager.CreateInstance(App.UI.Back, Gallery.Tag).AddComponent<AppSceneEtudeMain>();
        scene.Object.AddComponent<Stagehand>().Strike = scene.UnloadResource;
        scene.FromNext(AppScreen.ScreenType.Acting_Etude_Game, new()
        {
            ["digestInfo"] = act,
            ["guestPlayerInfo"] =
                new DigestData.GuestInfo { guestType = Sys.DigestGuestType.Friend, cardId = CardOf(Members[^1]) },
        });
        var downloads = scene.Run(scene.DownloadResource());
        driver.WaitUntil(() => downloads.IsDone && !AppResourceManager.IsDownload, "what the etude needs", 60);
        // Init builds on the downloaded resources, so it starts after that wait. The scene is
        // returned ready but not yet started.
        var setUp = scene.Run(scene.Init());
        driver.WaitUntil(() => setUp.IsDone, "the stage");
        return scene;
    }
}
