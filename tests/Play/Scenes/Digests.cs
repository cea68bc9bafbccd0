/*
 * Stages a digest act on made-up data. Act builds the act and writes cards and coins into the
 * shared player, and it is evaluated before Open, so both are there when the scene loads. Open
 * passes the act to the scene, then runs the download and Init, waiting for each to end.
 * DigestPreview opens the scene with its manager switched off, removes the playback's managers and
 * sets the preview on the same stage.
 */
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>An act on stage, without a unit selection or a server before it, and the preview of its sequences.</summary>
public static class Digests
{
    /// <summary>
    /// Card numbers follow this order, counted from 1: the first five members make up the unit, and
    /// the last one lends the guest's card.
    /// </summary>
    private static readonly int[] Members = [1, 2, 11, 21, 31, 3];

    public static void DigestAct(Driver driver) => Open(driver, Act(links: 0));

    /// <summary>One too many.</summary>
    public static void DigestLinks(Driver driver) => Open(driver, Act(links: 4));

    public static void DigestPair(Driver driver) => Open(driver, Act(links: 1));

    /// <summary>It falls short by a part of a point.</summary>
    public static void DigestShort(Driver driver)
    {
        // With gave at 0, the unit's 48,210.9 stands alone against a need of 48,211, so 0.1 is
        // missing.
        var act = Act(links: 2);
        (act.Digest.Point.gave, act.Digest.Point.need) = (0, 48211);
        Open(driver, act);
    }

    /// <summary>An act whose record of how it is staged hasn't come.</summary>
    public static void DigestUnwritten(Driver driver) => Open(driver, Act(links: 0), hasRecord: false);

    public static void DigestPreview(Driver driver)
    {
        // The playback's scene lends its stage, and hands over to the preview.
        var scene = Open(driver, Act(links: 0), isStarting: false);
        // Pictures and voices are both asked for before the one wait below, which ends when no
        // download is running.
        SysDownload.Download(DigestMainFluxManager.PicturesOf([1, 2, 3, 4, 5, 11]), Gallery.Tag);
        var voices = new[] { 4, 5 }.Select(SysSound.GetInGameVoice);
        SysDownload.Download(voices.SelectMany(sheet => TimelineFiles.OfSheet("Sound/" + sheet.cueSheetPath, true)), Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the cast of the preview");
        // The playback's managers go before the preview's is added, so that two don't drive one
        // stage. A moment is played in between.
        scene.GetComponent<DigestMainManager>()!.Remove();
        FluxManager.Instance!.Remove();
        driver.Play(0.1);

        // The preview component sits on this object, and Make registers the sequences with it, so
        // it has to be known before the first Make.
        var holder = scene.m_digestMainFluxManager;
        var preview = holder.AddComponent<DigestMainFluxManager>();
        var main = ScenePath.Find("Main/DigestMain")!.GetComponent<DigestMain>()!;
        main.BtnSkip.SetActive(false);
        preview.SetSdChrObject([.. main.Figures]);
        preview.AddEmoIconData<FluxEmoIconScriptableObject>(AppSceneDigestMain.FeelingsPath, Gallery.Tag);
        preview._testAssetFile = scene.digestDataSet!;
        preview._testSeAssetFile =
            AppResourceManager.Load<FluxSoundScriptableObject>(AppSceneDigestMain.assetMasterSe, Gallery.Tag);
        preview._testVoiceAssetFile =
            AppResourceManager.Load<FluxVoiceScriptableObject>(AppSceneDigestMain.assetMasterVoice, Gallery.Tag);
        (preview.stage00_00, preview.stage00_01) = (new(Make("00_00")), new(Make("00_01")));
        (preview.stage01_01, preview.stage02_01) = (new(Make("01_01")), new(Make("02_01"), Make("02_01_Sd01_02Act")));
        // Further sequences of a stage bear the name of its first as their beginning, as
        // 03_01_Sd02_01Com does with 03_01.
        preview.stage03_01 = new(Make("03_01"), Make("03_01_Sd02_01Com"), Make("03_01_Sd03_03Ser"));
        preview.stage04_01 = new(Make("04_01"), Make("04_01_Sd04_01Com"), Make("04_01_Sd05_02Act"));
        (preview.stage05_01, preview.stage06_01) = (new(Make("05_01")), new(Make("06_01")));

        Sequence Make(string name) => DigestMainFluxManager.RegistFSequence(
            AppUIManager.CreateInstance(AppSceneDigestMain.SequencePath(name), App.UI.Main, Gallery.Tag), holder);
    }

    /// <summary>The player's first five cards, with so many link skills.</summary>
    internal static DigestData.DeckInfo Unit(double score, int links)
    {
        // The card numbers 1 to 5 have to exist in the player's u_card, so callers number the
        // cards they give from 1.
        var unit = new DigestData.DeckInfo();
        (unit.deckInfo.card_no_1, unit.deckInfo.card_no_2, unit.deckInfo.card_no_3) = (1, 2, 3);
        (unit.deckInfo.card_no_4, unit.deckInfo.card_no_5, unit.satisfyPoint[1]) = (4, 5, score);
        // Two skills take turns: three links give 1, 3, 1, and more than four still give four.
        // Each id must be in the master's table, or First throws.
        int[] skills = [1, 3, 1, 3];
        unit.skillLinlList.AddRange(skills.Take(links).Select(id => new SysUser.SkillParamator
        {
            skillLinkId = id,
            skillLinkName_id = SysMaster.Instance.m_skill_link!.First(link => link.skill_link_id == id).skill_link_name_id,
        }));
        return unit;
    }

    /// <summary>
    /// Takes the member's last card in the master's table, and throws if the member has none.
    /// </summary>
    private static int CardOf(int member) => SysMaster.Instance.m_card!.Last(card => card.chara_id == member).card_id;

    private static DigestData.Info Act(int links)
    {
        var user = SysUser.Instance;
        user.u_card =
            [.. Members.Select((member, i) => new UCardObject { card_no = i + 1, card_id = CardOf(member), card_level = 1 })];
        var act = new DigestData.Info();
        (act.BasicInfo.programId, act.BasicInfo.id, act.BasicInfo.attrType) = (1, 1, 1);
        (act.PlayInfo.SelectedDeckNo, act.PlayInfo.SelectedBoostNo) = (1, 1);
        (act.Digest.Point.gave, act.Digest.Point.need) = (9000, 50000);
        (act.ResultInfo.CurrentCoin, user.u_status!.coin) = (123400, 124600);
        // The unit and its points are both stored under 1, the number set as SelectedDeckNo.
        act.DeckInfo[1] = Unit(48210.9, links);
        // These shares add up to 48,210.5. The unit's score is set apart from them, so changing
        // one doesn't change the other.
        var shares = (act.Digest.DeckPoint[1] = new()).memberSatisfyPoint[1];
        (shares.card1Point, shares.card2Point, shares.card3Point, shares.card4Point, shares.card5Point) =
            (14320.5, 9870, 999, 12001, 11020);
        return act;
    }

    /// <summary>
    /// Coins and friend points go without an id. Cards and items need one to tell which is meant.
    /// </summary>
    private static ItemEventInfoObject Goods(Sys.ItemType type, int count, int? id = null) =>
        new() { type = (int)type, num = count, option_id = id };

    private static AppSceneDigestMain Open(Driver driver, DigestData.Info act, bool isStarting = true, bool hasRecord = true)
    {
        Gallery.PutTitleAside();
        var scene = AppUIManager.CreateInstance(App.UI.Main, Gallery.Tag).AddComponent<AppSceneDigestMain>();
        // The 1200 coins are the step in Act from 123,400 to 124,600, so the three numbers have to
        // change together.
        ItemEventInfoObject[] goods =
        [
            Goods(Sys.ItemType.Coin, 1200), Goods(Sys.ItemType.FriendPoint, 20), Goods(Sys.ItemType.Card, 1, CardOf(4)),
            .. SysMaster.Instance.m_item!.Skip(12).Take(3).Select(item => Goods(Sys.ItemType.TrainingItem, 2, item.item_id)),
        ];
        scene.FromNext(AppScreen.ScreenType.Acting_Digest_Game, new()
        {
            ["digestInfo"] = act,
            ["guestPlayerInfo"] =
                new DigestData.GuestInfo { guestType = Sys.DigestGuestType.Friend, cardId = CardOf(Members[^1]) },
            ["performanceClear"] = new ItemEventInfoRootObject { item_event_info = goods },
        });
        // Set before Init runs, so that with isStarting false the playback doesn't begin while the
        // preview is waiting for the stage.
        DigestMainManager.Instance!.Enabled = isStarting;
        var downloads = scene.Run(scene.DownloadResource());
        driver.WaitUntil(() => downloads.IsDone && !AppResourceManager.IsDownload, "what the act needs", 60);
        if (!hasRecord)
        {
            // Emptied after the download and before Init, so that the set-up meets a scene without
            // its records.
            scene.digestBasicDataList.Clear();
            scene.digestMaterialDataList.Clear();
            scene.digestSoundDataList.Clear();
        }
        var setUp = scene.Run(scene.Init());
        driver.WaitUntil(() => setUp.IsDone, "the stage");
        return scene;
    }
}
