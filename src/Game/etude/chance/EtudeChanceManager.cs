using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The etude's door to the chance bonus. Without one granted, it fetches and shows nothing.</summary>
public sealed class EtudeChanceManager(int eventId, string tagName)
{
    public const string PathMain = "Prefab/UI/EtudeMain/EtudeMain_Chance.prefab";

    private static readonly Category[] StringCategory = [Category.Dialog, Category.Event, Category.D_Event, Category.EtudeMain];

    private readonly EtudeChanceTutorialSub m_sub = new(tagName);
    private EtudeChanceMain? m_main;

    public static bool IsTipping() => AppSceneEtudeMain.EtudeStart?.body is { tipping_flag: not 0 };

    public void Download()
    {
        if (!IsTipping())
            return;
        SysDownload.Download([PathMain, .. EtudeChanceMain.DownloadPaths()], tagName);
        m_sub.DownloadResource();
    }

    public IEnumerator LoadString()
    {
        if (IsTipping())
            yield return SysString.LoadCategory(StringCategory);
    }

    public void In(Action finish)
    {
        if (!IsTipping() || !EtudeChanceMain.CanBeDealt)
        {
            finish();
            return;
        }
        m_main ??= AppUIManager.CreateInstance(PathMain, App.UI.Main, tagName).GetComponent<EtudeChanceMain>()!;
        m_main.In(eventId, m_sub, tagName, finish);
    }

    public void UnLoad()
    {
        if (!IsTipping())
            return;
        SysString.UnloadCategory(StringCategory);
        m_main?.Unload();
    }
}
