using System.Globalization;

namespace K7.Rules;

/// <summary>The skills that cards have because they play together.</summary>
public static class LinkSkills
{
    public const int MostInAnAct = 3;

    /// <summary>The link skills of cards, one of each group. A skill without a master row counts for nothing.</summary>
    public static List<SkillLinkData> Of(
        ReadOnlySpan<MCardObject> cards, List<SkillLinkData>? rows, DateTime now, Func<int, bool> isKnown)
    {
        var skills = new List<SkillLinkData>();
        foreach (var row in rows ?? [])
        {
            ReadOnlySpan<(int, int)> wanted =
            [
                (row.mTartget1, row.mTartget1Section), (row.mTartget2, row.mTartget2Section),
                (row.mTartget3, row.mTartget3Section), (row.mTartget4, row.mTartget4Section),
                (row.mTartget5, row.mTartget5Section), (row.mTartget6, row.mTartget6Section),
            ];
            var isToCome = row.mOpDateTime != "" && DateTime.TryParse(row.mOpDateTime, CultureInfo.InvariantCulture, out var from)
                && from > now;
            if (!isToCome && IsComplete(cards, wanted, card => card.chara_id) && isKnown(row.mSkillLinkID))
                TakePlaceInGroup(skills, row);
        }
        return skills;
    }

    /// <summary>
    /// Whether the cards have an event's link skill, which asks for certain cards and not just for their members.
    /// </summary>
    public static bool Has(ReadOnlySpan<MCardObject> cards, SkillEventData row) => IsComplete(
        cards,
        [(row.mTartget1, 0), (row.mTartget2, 0), (row.mTartget3, 0), (row.mTartget4, 0), (row.mTartget5, 0), (row.mTartget6, 0)],
        card => card.bloom_group_id);

    /// <summary>Those of a unit's skills that count in an act: the strongest, but in a camp the event's own first.</summary>
    /// <param name="factorOf">What a skill does for the act's attribute.</param>
    public static List<T> Counting<T>(IEnumerable<T> skills, Func<T, double> factorOf, Func<T, bool> isOfEvent, bool isCamp) =>
    [
        .. skills.Where(skill => factorOf(skill) > 0)
            .OrderByDescending(skill => isCamp && isOfEvent(skill)).ThenByDescending(factorOf).Take(MostInAnAct),
    ];

    /// <summary>
    /// Of the skills of a group the later one counts as soon as it is stronger in anything; the other has to go.
    /// </summary>
    private static void TakePlaceInGroup(List<SkillLinkData> skills, SkillLinkData row)
    {
        for (var i = 0; i < skills.Count; i++)
        {
            var other = skills[i];
            if (other.mSkillLinkGroupID != row.mSkillLinkGroupID)
                continue;
            if (other.mComedy >= row.mComedy && other.mAction >= row.mAction && other.mSerious >= row.mSerious)
                return;
            skills.RemoveAt(i);
            break;
        }
        skills.Add(row);
    }

    /// <summary>Whether everybody wanted is there, from the part of the story if one is named. A card answers for one.</summary>
    private static bool IsComplete(
        ReadOnlySpan<MCardObject> cards, ReadOnlySpan<(int Id, int Section)> wanted, Func<MCardObject, int> idOf)
    {
        var missing = 0;
        for (var i = 0; i < wanted.Length; i++)
            if (wanted[i].Id > 0)
                missing |= 1 << i;
        foreach (var card in cards)
            for (var i = 0; i < wanted.Length; i++)
                if ((missing & (1 << i)) != 0 && wanted[i].Id == idOf(card)
                    && (wanted[i].Section == 0 || wanted[i].Section == card.section_id))
                {
                    missing &= ~(1 << i);
                    break;
                }
        return missing == 0;
    }
}
