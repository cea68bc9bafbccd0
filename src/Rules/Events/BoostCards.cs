namespace K7.Rules;

/// <summary>The cards that an event favours.</summary>
public static class BoostCards
{
    private const int GroupsInASet = 3;

    /// <summary>Whether the row counts in acts and shows: the best and the lesser kind, of an event or of its revival.</summary>
    public static bool IsForActs(MEventBoostCardObject row) => row.boost_type is 1 or 2 or 5 or 6;

    public static bool IsForLessons(MEventBoostCardObject row) => row.boost_type is 3 or 4;

    /// <summary>The bloom groups that make a set among the rows of a unit's cards; none while there are too few.</summary>
    public static HashSet<int> Set(IEnumerable<MEventBoostCardObject> rows, Func<MEventBoostCardObject, int> groupOf)
    {
        var groups = rows.Where(row => row.set_flag == 1).Select(groupOf).ToHashSet();
        return groups.Count >= GroupsInASet ? groups : [];
    }
}
