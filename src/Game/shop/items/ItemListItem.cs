/*
 * Decides what the button of a held item does. Consumables are used on the spot through the
 * recover dialogs, and the list is told when that has ended. Other items follow their transition
 * link: LabelOf gives the button's text and WayTo the action, which runs through the scene's
 * EndScene. Offer then shows the button, or hides it when there is no action.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The row of a held item. Its button uses the item, or leads to where it is used.</summary>
public sealed class ItemListItem : ItemListItemBase
{
    /// <param name="used">Runs when a use has ended.</param>
    public void setButton(int itemId, Action<int>? used)
    {
        var item = SysMaster.GetItemObject(itemId)!;
        if (item.item_category == (int)Sys.ItemCategory.Consume)
        {
            Offer(CommonId.Btn_Use, () =>
            {
                var manager = UIDialogRecoverManager.Of(AppSceneItemList.TagName);
                // Set at each press and before the use begins, so that the end of the use reports
                // this row's item and not one pressed earlier.
                manager.OnRefreshCallBack = () => used?.Invoke(itemId);
                manager.PressUseItem(itemId, UIDialogRecoverManager.DefaultItemCount);
            });
            return;
        }
        // A missing link counts as 0 here only to get a value for the label; the check for null
        // below keeps such an item without a button.
        var target = AppScreen.GetScreen((ulong)(item.transition_link ?? 0));
        // A training item whose target has no label of its own still gets one. For other kinds the
        // label stays empty.
        var label = LabelOf(target) ?? (item.item_category == (int)Sys.ItemCategory.Training ? CommonId.ToParamUp : null);
        Offer(label, item.transition_link is not null && WayTo(target) is { } go ? () => AppSceneItemList.EndScene(go) : null);
    }

    /// <summary>
    /// The ranges follow the order of the enum's members, so a screen added between their ends
    /// takes on the same label.
    /// </summary>
    private static CommonId? LabelOf(Screen target) => target switch
    {
        Screen.Mypage_EventTop => CommonId.ToEvent,
        Screen.Story_Event_Top or Screen.Story_Main_Top => CommonId.ToStory,
        Screen.Member_EvolutionUltimate => CommonId.ToEvoult,
        >= Screen.Acting_Main and <= Screen.Acting_Event => CommonId.ToActing,
        >= Screen.Scout_StartDash and <= Screen.Scout_Top => CommonId.ToScout,
        Screen.Menu_Exchange => CommonId.ToExchange,
        _ => null,
    };

    /// <summary>Links to an event mean the anniversary; while that can't be visited they lead nowhere.</summary>
    private static Action? WayTo(Screen target)
    {
        // The last one that has not ended counts, or null when all are over.
        var anniversary = AppSceneItemList.Anniversaries.LastOrDefault(row => !Sys.IsOverDate(row.ed_date));
        return target switch
        {
            Screen.Mypage_EventTop => anniversary is null ? null : () => AppSceneEventTop.SceneNext(anniversary.event_id),
            Screen.Story_Event_Top => anniversary?.event_story_id is not { } story ? null
                : () => AppSceneManager.Next(Screen.Story_Event_Story, new KeyValuePair<string, object?>("storyId", story)),
            Screen.Member_EvolutionUltimate => AppSceneMember.JumpEvolutionUltimateScreen,
            _ => () => AppSceneManager.Next(target),
        };
    }

    /// <summary>
    /// A null action hides the button. The label and the delegate are set even then, so that a row
    /// used again keeps nothing of its former item.
    /// </summary>
    private void Offer(CommonId? label, Action? press)
    {
        ShowButton(press is not null);
        m_button.SetLabel(label is { } id ? SysString.GetCommon(id) : "");
        m_button.SetDelegate(_ => press?.Invoke());
    }
}
