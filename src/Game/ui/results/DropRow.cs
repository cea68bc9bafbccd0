namespace K7.Game;

/// <summary>
/// What an act has dropped, in boxes that open one after another. Each slot has the states "Before", "Change" and "After".
/// </summary>
public sealed class DropRow : MonoAutoHierarchy
{
    [Part] private Animator[] m_slots = [];
    private int m_count;
    private Action? m_finished;

    public DropRow() => IsResting = true;

    /// <summary>Shows a closed box for each, as far as there are slots.</summary>
    /// <param name="times">Stands before each count. An act's drops have a sign of their own.</param>
    public void Set(IReadOnlyList<ItemEventInfoObject> drops, string tag, string? times = null)
    {
        (m_count, m_finished) = (Math.Min(drops.Count, m_slots.Length), null);
        for (var i = 0; i < m_slots.Length; i++)
        {
            m_slots[i].Object.SetActive(i < m_count);
            Slot(i).PlayInstead("Before");
            if (i < m_count)
                Icon(i).Show(drops[i], tag, times ?? (IsPieces(drops[i]) ? "×" : ""));
        }
    }

    /// <summary>For a screen that shows something else in a slot than <see cref="Set"/> has put there.</summary>
    public GoodsIcon Icon(int index) => m_slots[index].Object.GetComponentInChildren<GoodsIcon>(includeInactive: true)!;

    /// <param name="finished">Runs once, after the last box or within <see cref="Finish"/>; at once when there is none.</param>
    public void Open(Action? finished = null)
    {
        m_finished = finished;
        OpenFrom(0);
    }

    /// <summary>Shows all of them open at once, as a tap does.</summary>
    public void Finish()
    {
        for (var i = 0; i < m_count; i++)
            Slot(i).PlayInstead("After");
        (var finished, m_finished) = (m_finished, null);
        finished?.Invoke();
    }

    /// <summary>Among an act's drops, friend points stand as points.</summary>
    private static bool IsPieces(ItemEventInfoObject drop) => drop.type != (int)Sys.ItemType.FriendPoint;

    private AnimatorHelper Slot(int index) => AnimatorHelper.Get(m_slots[index])!;

    private void OpenFrom(int index)
    {
        if (index >= m_count)
        {
            Finish();
            return;
        }
        AppCueSheetManager.getCueSheet(AppSound.BasicResultCueSheetName)?.playSe("box");
        Slot(index).PlayInstead("Change", _ => OpenFrom(index + 1));
    }
}
