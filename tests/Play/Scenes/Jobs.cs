/*
 * Shows one part-time job per scene by assembling a town map, an area, props, two figures and
 * three sequences. The scenes call Preview, which first waits for the figures' sheets, then builds
 * the parts below named links of the town and hands figures and sequences to an ArbeitFluxManager.
 * Place, set and the props' name are what tells the jobs apart.
 */
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The sequences of the part-time jobs, without a job: start, work and end of one set, one after another.</summary>
public static class Jobs
{
    public static void JobLoaves(Driver driver) => Preview(driver, 1, 1, "Loaves");

    public static void JobCake(Driver driver) => Preview(driver, 1, 5, "Cake");

    public static void JobCargo(Driver driver) => Preview(driver, 2, 2, "Cargo");

    public static void JobBooks(Driver driver) => Preview(driver, 3, 3, "Books");

    public static void JobSunflower(Driver driver) => Preview(driver, 4, 4, "Sunflower");

    /// <summary>
    /// Place picks the area and set picks the three sequences. They are separate numbers: the cake
    /// has place 1 and set 5.
    /// </summary>
    private static void Preview(Driver driver, int place, int set, string props)
    {
        string[] sheets = ["Img/SdChr/SdChr_001_001.png", "Img/SdChr/SdChr_002_001.png"];
        SysDownload.Download(sheets, Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the figures", 60);
        Gallery.ShowTitle(false);
        var town = AppUIManager.CreateInstance(AppSceneArbeit.Path.Map, App.UI.D3D, Gallery.Tag);
        Create(AppSceneArbeit.Path.GetAreaSpot(1, place), "Link_Area").GetComponent<ArbeitMapAreaMain>()!.Mob.Off();
        Create($"Prefab/3D/ArbeitMain/Obj/{props}", "Link_Obj");
        var manager = town.AddComponent<ArbeitFluxManager>();
        manager.testCharactorObjs = [.. sheets.Select((sheet, i) =>
        {
            // Index 0 gives figure 1 with the first sheet, so sheets and figures pair up by
            // position.
            var figure = Create(AppSceneArbeit.Path.GetSdChr(i + 1), "Link_Right");
            figure.GetComponent<CharactorSdScript>()!.SetTexture(AppResourceManager.Load<Texture>(sheet, Gallery.Tag));
            return figure;
        })];
        manager.fluxSeqList =
        [
            Create(AppSceneArbeit.Path.GetSeqAct01(set), "Floor"), Create(AppSceneArbeit.Path.GetSeqAct02(set), "Floor"),
            Create(AppSceneArbeit.Path.GetSeqAct03(set), "Floor"),
        ];

        SceneObject Create(string path, string below) => AppUIManager.CreateInstance(path, town.FindDeep(below)!, Gallery.Tag);
    }
}
