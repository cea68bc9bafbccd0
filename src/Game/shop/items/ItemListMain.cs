/*
 * Runs the item list's screen from entrance to exit. Init fills the window and binds the tabs to
 * its lists, OnStart brings the parts in and selects the tab, and EndScene, registered with
 * MenuScreen, takes them out again. The window's callback writes m_currentScreen whenever a list
 * is shown and OnStart reads it, so Init has to come first.
 */
using ItemListId = K7.Game.FixedStringAppStringItemList.ID;

namespace K7.Game;

/// <summary>The item list's screen: tabs over a window, and Wick beside it.</summary>
public sealed class ItemListMain : Component
{
    private const string VoiceCueNum = "3";

    [Authored] private CommonTab m_tab = null!;
    [Authored] private ItemListWindow m_window = null!;
    [Authored] private Guide m_chrAnime = null!;
    [Authored] private CommonAnimatorObject m_info = null!;

    private AppSceneItemList.ItemListType m_currentScreen;

    public void Init(AppSceneItemList.ItemListType type)
    {
        Object.AddComponent<ItemListDialogManager>();
        m_currentScreen = type;
        MenuScreen.SetLeaving(EndScene);
        m_window.Init(type, list => m_currentScreen = list.GetScreenType());
        m_chrAnime.ShowPicture(AppSceneItemList.TagName);
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetItemList(ItemListId.It_Title01), SysString.GetItemList(ItemListId.It_Title01_FlowText01),
            SysString.GetItemList(ItemListId.It_Title01_FlowText02), SysString.GetItemList(ItemListId.It_Title01_FlowText03));
        foreach (var (index, list) in m_window.Lists.Index())
            m_tab.SetDelegate(index, _ => m_window.OnTab(list));
    }

    public void OnStart()
    {
        m_tab.In();
        // The button is picked by the enum's value, while Init binds delegates by a list's
        // position in the window, so both orders must agree.
        m_tab.SelectOneButton((int)m_currentScreen);
        m_window.In();
        m_info.In();
        m_info.Object.GetComponentInChildren<Speech>(includeInactive: true)?.Say(
            SysString.GetItemList(ItemListId.It_Greeting), SysString.GetItemList(ItemListId.It_Speaker));
        m_chrAnime.In(() => m_chrAnime.Speak(VoiceCueNum));
    }

    public void EndScene(Action? finish)
    {
        AppUICollider.UntilNextScreen(this);
        m_tab.Out();
        m_chrAnime.Out();
        m_info.Out();
        // The window's exit carries finish: the voice is hushed and the caller goes on only when
        // that exit calls back.
        m_window.Out(() =>
        {
            m_chrAnime.Hush();
            finish?.Invoke();
        });
    }
}
