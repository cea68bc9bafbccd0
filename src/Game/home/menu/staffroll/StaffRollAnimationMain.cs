using static K7.Game.StaffRollDataScriptableObject;

namespace K7.Game;

/// <summary>
/// Credits with figures. Their cues go by the second during the title page, and then by how far the roll has come.
/// </summary>
public sealed class StaffRollAnimationMain : StaffRollMain
{
    private readonly Dictionary<int, StaffRollAnimationScript> anims = [];
    private List<(float Start, Cue Cue)> intros = [];
    private List<(float Start, Cue Cue)> assets = [];

    protected override void setting(StaffRollDataScriptableObject asset)
    {
        base.setting(asset);
        intros = asset.introList.ConvertAll(cue => (cue.startTime, (Cue)cue));
        assets = asset.animationList.ConvertAll(cue => (cue.startPixel, (Cue)cue));
        foreach (var figure in asset.prefabList.Where(figure => figure.resourcePath != ""))
        {
            var parent = Object.Find(figure.targetPath) ?? Object.FindDeep(figure.targetPath) ?? Object;
            var instance = AppUIManager.CreateInstance(figure.resourcePath, parent, AppSceneStaffRoll.TagName);
            if (instance.GetComponent<StaffRollAnimationScript>() is { } script)
                anims[figure.prefabNo] = script;
        }
    }

    /// <summary>The way is spread over all the music after the title page, so it lags a little behind the names.</summary>
    protected override void lateUpdate()
    {
        if (TotalTime < IntroTime)
            Fire(intros, TotalTime);
        else
            Fire(assets, (TotalTime - IntroTime) / (MusicTime - IntroTime) * Data.GetWidgetLength());
    }

    private void Fire(List<(float Start, Cue Cue)> waiting, float reached)
    {
        for (var i = 0; i < waiting.Count; i++)
        {
            var (start, cue) = waiting[i];
            if (start > reached)
                continue;
            waiting.RemoveAt(i--);
            AnimatorHelper.Get(anims.GetValueOrDefault(cue.prefabNo)?.Get(cue.animIdx - 1))?.PlayInstead(cue.clipName);
        }
    }
}
