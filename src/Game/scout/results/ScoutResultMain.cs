using Card = K7.Game.AppSceneScoutMain.ScoutResultCardInfo;

namespace K7.Game;

/// <summary>
/// The cards of a draw side by side, the rarer the larger, with the letter that came along. The rarest of those who came stands
/// beside them.
/// </summary>
public sealed class ScoutResultMain : MonoAutoHierarchy
{
    private const int InRow = 5;
    private const float Widest = 624, RowHeight = 150, Side = 126, Largest = 190, Alone = 244, AboveWords = 30, WordsBelow = 26;

    /// <summary>How much room an icon takes by its rarity, from N to SSR.</summary>
    private static readonly float[] Shares = [1, 1, 1.12f, 1.32f];

    [Part] private ScoutResultIconMain[]? m_resultIcons;
    [Part("LabelS_Letter")] private CommonLabelObject? m_labelScoutLetter;
    [Part("LabelS_Text")] private CommonLabelObject? m_labelOver;
    [Part("LabelS_Price")] private CommonLabelObject m_labelPrice = null!;
    [Part("Words")] private SceneObject m_words = null!;

    /// <summary>What more of them take, where nobody asks before they come.</summary>
    public MScoutObject? Friends { get; set; }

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
        var middle = isCardOver || Friends is not null || scoutBonusInfo is { num: > 0 } ? AboveWords : 0;
        var lowest = rows == 0 ? middle : Arrange(scoutResultCardInfoList, rows, middle);
        m_words.LocalPosition = new Vector3(0, Math.Min(-RowHeight * rows / 2, lowest - WordsBelow), 0);
        m_labelScoutLetter!.SetActive(scoutBonusInfo is { num: > 0 });
        if (scoutBonusInfo is { num: > 0 })
            m_labelScoutLetter.SetFixedString(ScoutMainManager.getRewardItem(scoutBonusInfo), scoutBonusInfo.num);
        m_labelPrice.SetActive(Friends is not null);
        m_labelPrice.SetFixedString(ScoutManager.FriendPoint, Friends?.consume_once, Friends?.consume_continuously);
        m_labelOver!.SetActive(isCardOver);
        m_labelOver.SetFixedString(scoutResultCardInfoList.Count);
        Welcome(scoutResultCardInfoList, rows);
    }

    /// <summary>Returns how far down they reach.</summary>
    private float Arrange(List<Card> cards, int rows, float middle)
    {
        var shares = cards.Select(card => Shares[card.rarity - 1]).Chunk(InRow).ToArray();
        // All stand equally far from each other, also below each other. It is the widest neighbors who say how far.
        var most = shares.Max(row => row.Max());
        var pitch = shares.Max(row => row.Zip(row.Skip(1), (left, right) => (left + right) / 2).DefaultIfEmpty(0).Max());
        var width = pitch * (shares[0].Length - 1) + shares.Max(row => Math.Max(row[0], row[^1]));
        var unit = Math.Min(Widest / width, Side * Math.Max(1, 1.5f - shares[0].Length / 4f));
        unit = cards.Count == 1 ? Alone / most : Math.Min(unit, Largest / most);
        foreach (var (row, some) in shares.Index())
        {
            var first = new Vector3(-unit * pitch * (shares[0].Length - 1) / 2, RowHeight * ((rows - 1) / 2f - row) + middle, 0);
            LayOut(some, unit, row * InRow, first, unit * pitch);
        }
        return middle - RowHeight * (rows - 1) / 2 - unit * shares[^1].Max() / 2;
    }

    private void LayOut(float[] shares, float unit, int first, Vector3 place, float pitch)
    {
        foreach (var (i, share) in shares.Index())
        {
            m_resultIcons![first + i].Object.LocalPosition = place + new Vector3(pitch * i, 0, 0);
            m_resultIcons[first + i].Size = unit * share / Side;
        }
    }

    private void Welcome(List<Card> cards, int rows)
    {
        if (Object.GetComponentInSelfOrParent<UIDialog>() is not { } dialog || cards.MaxBy(card => card.rarity) is not { } best)
            return;
        dialog.window.Shorten(cards.Count == 1 ? 0 : (2 - rows) * RowHeight);
        dialog.Celebrate(new Win { Cards = [best.card_id], IsInDialog = true });
    }
}
