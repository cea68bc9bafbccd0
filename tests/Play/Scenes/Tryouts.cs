/*
 * Rehearses the staging of a draw with a fixed cast of four, without asking for a draw. It
 * downloads the sound table and then the cast's pictures, builds hall and stage, and gives a
 * ScoutMainFluxManager its sequences phase by phase. The root carries the gallery's tag and what
 * is built below it the scout scene's own tag, so a Stagehand on the root releases that second tag
 * when the gallery is cleared.
 */
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Game;
using static K7.Game.ScoutMainFluxManager;

namespace K7.Play.Scenes;

/// <summary>The staging of a draw without a draw: ten ushers, and a cut-in of each rarity.</summary>
public static class Tryouts
{
    private const string Tag = AppSceneScoutMain.TagName;

    public static void TryoutStaging(Driver driver)
    {
        SetChar[] cast = [new("Nell", 71, 1, 1), new("Theo", 2, 1, 1), new("Juniper", 1, 5, 5), new("Silas Whitcombe", 34, 3, 3)];
        // Nothing else runs this routine here, so the wait below steps it by hand until it is
        // done.
        var download = new Routine(AppSceneScoutMain.DownloadHouse());
        driver.WaitUntil(() =>
        {
            download.Step();
            return download.IsDone;
        }, "the table of sounds", 60);
        // Three pictures per cast member, and one more card picture for the last of them.
        SysDownload.Download(cast.SelectMany(who => new[]
        {
            SysPath.GetCard20(who.charId, who.variationNo), SysPath.GetCard03(who.charId, who.variationNo),
            $"Img/SdChr/SdChr_{who.charId:000}_{who.sdVariationNo:000}.png",
        }).Append(SysPath.GetCard06(cast[^1].charId, cast[^1].variationNo)), Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the house", 60);

        var root = AppUIManager.CreateInstance(ScoutProps.PathAll, App.UI.D3D, Gallery.Tag);
        root.AddComponent<Stagehand>().Strike = () => AppTagManager.ReleaseTags(Tag);
        AppUIManager.CreateInstance(ScoutProps.PathHall, root, Tag).SetLayerChildren(AppUIManager.GetLayer(App.UI.Main), true);
        var stage = AppUIManager.CreateInstance(ScoutProps.PathStage, root, Tag).GetComponent<ScoutStage>()!;
        stage.Run(stage.OnAwake());

        var player = root.AddComponent<ScoutMainFluxManager>();
        (player.m_linkSd, player.setChar, player.getChar) = (stage.linkSdChr, cast, [0, 1, 2, 3]);
        player.testSoundFile = AppResourceManager.Load<FluxSoundScriptableObject>(AppSceneScoutMain.m_assetScoutSoundPath, Tag);
        player.scoutClass =
        [
            new("A Rehearsal", true, new(Of("Stage_000"), Ushers("000"), []), new(Of("Stage_010"), []),
                new(Of("Stage_020"), Ushers("020 021 021 020 020 021 022 022 021 020")),
                new(Of("Stage_030"), Ushers("037 033 031 035 036 032 030 034 039 036")),
                new(Of("Stage_040"), Ushers("044 042 041 042 045 043 040 043 040 045")),
                new([.. Enumerable.Range(0, 4).Select(grade =>
                    new SeqCutInClass(false, true, Rarity.N + grade, Part(grade, 1), Part(grade, 2), Part(grade, 3)))]),
                new(Of("Stage_060"), [])),
        ];

        // Creates the sequence at once, so the whole list of phases stands ready before it is
        // assigned.
        Sequence Of(string name) =>
            AppUIManager.CreateInstance(ScoutProps.Sequence($"Scout_{name}"), root, Tag).GetComponent<Sequence>()!;

        // Number i goes to slot i. With a single number the later slots find none and fall back to
        // the whole text, so "000" gives SdChr_000 to them all.
        List<SeqChrInfo> Ushers(string numbers) => [.. ScoutStage.Slots.Select((slot, i) =>
            new SeqChrInfo(slot, Of($"SdChr_{numbers.Split(' ').ElementAtOrDefault(i) ?? numbers}")))];

        // Grade 3 has a stage of its own in phases 1 and 2 and shares the common one in phase 3:
        // Part(3, 1) takes Stage_053_1, Part(3, 3) takes Stage_050_3.
        SeqCutInInfoClass Part(int grade, int phase) => new(Of($"Stage_05{(grade == 3 && phase < 3 ? 3 : 0)}_{phase}"),
            Of($"CutIn_05{grade}_0{phase}"), Of($"SdChr_05{grade}_0{phase}"));
    }
}
