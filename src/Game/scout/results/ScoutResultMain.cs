using Card = K7.Game.AppSceneScoutMain.ScoutResultCardInfo;

namespace K7.Game;

/// <summary>
/// The cards of a draw side by side, the rarer the larger, with the letter that came along. The rarest of those who came stands
/// beside them.
/// </summary>
public sealed class ScoutResultMain : MonoAutoHierarchy
{
    private const int InRow = 5;
    private const float Widest = 624, RowHeight = 150, Side = 126, Largest = 190, AboveWords = 30, WordsBelow = 26;

    /// <summary>How much room an icon takes by its rarity, from N to SSR.</summary>
    private static readonly float[] Shares = [1, 1, 1.12f, 1.32f];

    [Part] private ScoutResultIconMain[]? m_resultIcons;
    [Part("LabelS_Letter")] private CommonLabelObject? m_labelScoutLetter;
    [Part("LabelS_Text")] private CommonLabelObject? m_labelOver;
    [Part("Words")] private SceneObject m_words = null!;

    /// <param name="isCardOver">Whether some of them had no room, and wait in the present box.</param>
    public void Setup(List<Card> scoutResultCardInfoList, bool isCardOver, ItemEventInfoObject? scoutBonusInfo)
    {
        var rows = (scoutResultCardInfoList.Count + InRow - 1) / InRow;
        foreach (var (i, icon) in m_resultIcons!.Index())
        {
            icon.SetActive(i < scoutResultCardInfoList.Count);
            if (i < scoutResultCardInfoList.Count)
                icon.Setup(scoutResultCardInfoList[i]);
        }
        var shares = scoutResultCardInfoList.Select(card => Shares[card.rarity - 1]).Chunk(InRow).ToArray();
        // Who stands below somebody stands right below them.
        float[] columns = [.. shares[0].Select((_, i) => shares.Max(row => row.ElementAtOrDefault(i)))];
        var unit = Math.Min(Widest / columns.Sum(), Side * Math.Max(1, 1.5f - columns.Length / 4f));
        unit = Math.Min(unit, Largest / columns.Max());
        var middle = isCardOver || scoutBonusInfo is { num: > 0 } ? AboveWords : 0;
        foreach (var (row, some) in shares.Index())
            LayOut(some, columns, unit, row * InRow, RowHeight * ((rows - 1) / 2f - row) + middle);
        var lowest = middle - RowHeight * (rows - 1) / 2 - unit * shares[^1].Max() / 2;
        m_words.LocalPosition = new Vector3(0, Math.Min(-RowHeight * rows / 2, lowest - WordsBelow), 0);
        m_labelScoutLetter!.SetActive(scoutBonusInfo is { num: > 0 });
        if (scoutBonusInfo is { num: > 0 })
            m_labelScoutLetter.SetFixedString(ScoutMainManager.getRewardItem(scoutBonusInfo), scoutBonusInfo.num);
        m_labelOver!.SetActive(isCardOver);
        Welcome(scoutResultCardInfoList, rows);
    }

    private void LayOut(float[] shares, float[] columns, float unit, int first, float y)
    {
        var x = -unit * columns.Sum() / 2;
        foreach (var (i, share) in shares.Index())
        {
            m_resultIcons![first + i].Object.LocalPosition = new Vector3(x + unit * columns[i] / 2, y, 0);
            m_resultIcons[first + i].Size = unit * share / Side;
            x += unit * columns[i];
        }
    }

    private void Welcome(List<Card> cards, int rows)
    {
        if (Object.GetComponentInSelfOrParent<UIDialog>() is not { } dialog || cards.MaxBy(card => card.rarity) is not { } best)
            return;
        dialog.window.Shorten((2 - rows) * RowHeight);
        dialog.Celebrate(cards.Count == 1 ? Win.Actor(best.card_id) : new Win { Cards = [best.card_id], IsInDialog = true });
    }
}
