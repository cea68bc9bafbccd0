namespace K7.Game;

/// <summary>The days of a board, each in a frame of its own. Frames for which there is no day are hidden.</summary>
public class LoginBonusItemList : MonoAutoHierarchy
{
    public const string ItemPath = "Prefab/UI/LoginBonus/LoginBonus_Item";

    [Part("Link")] private SceneObject[] m_linkItem = [];

    public LoginBonusItemList() => IsResting = true;

    public LoginBonusItem? TodayItem { get; private set; }

    /// <summary>Nothing on the last day.</summary>
    public LoginBonusItem? TomorrowItem { get; private set; }

    /// <summary>Puts out tomorrow's light, and goes on.</summary>
    public void SeOff(Action action)
    {
        if (TomorrowItem is null)
            action();
        else
            TomorrowItem.OnLightlineSeOff(action);
    }

    /// <param name="today">Counts from 1.</param>
    public void createItem(IEnumerable<(int Type, int Num, int? Option)> rewards, int today)
    {
        var days = rewards.ToArray();
        (TodayItem, TomorrowItem) = (null, null);
        for (var i = 0; i < m_linkItem.Length; i++)
        {
            m_linkItem[i].Parent!.SetActive(i < days.Length);
            if (i >= days.Length)
                continue;
            var item = m_linkItem[i].GetComponentInChildren<LoginBonusItem>(includeInactive: true)
                ?? AppUIManager.CreateInstance(ItemPath, m_linkItem[i], AppSceneLoginBonus.TagName)
                    .GetComponent<LoginBonusItem>()!;
            item.SetGoods(new() { type = days[i].Type, num = days[i].Num, option_id = days[i].Option }, i == today - 1);
            if (i < today - 1)
                item.OnStamp();
            else
                item.Off();
            if (i == today - 1)
                TodayItem = item;
            else if (i == today)
                TomorrowItem = item;
        }
    }
}
