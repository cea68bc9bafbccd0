using System.Collections;

namespace K7.Game;

/// <summary>The row of chance cards. Whatever it is told, it does with those that are marked.</summary>
public sealed class EtudeChanceCardIconGroup : MonoAutoHierarchy
{
    private const float DealGap = 0.1f;

    /// <summary>The server's icons in the order of the pictures, which isn't theirs.</summary>
    private static readonly int[] Icons = [1, 2, 4, 3];

    [Part] private EtudeChanceCardIcon[] m_iconList = [];
    [Part] private EtudeChanceBloomIconGroup m_blooms = null!;

    public EtudeChanceCardIconGroup() => IsResting = true;

    public CardBit Marks { get; private set; } = new(0);

    private static int[] Changed => EtudeChanceMain.Reply?.tipping_chara_icon_list ?? [];

    public static string[] DownloadPaths() => [];

    /// <summary>The icons that are there more than once.</summary>
    public static int[] hitCharaIds() =>
        [.. Changed.CountBy(id => id).Where(group => group.Value > 1).Select(group => group.Key)];

    /// <param name="btnEvent">Hears of every tap: the card, and whether it is marked now.</param>
    public void Setting(Component owner, Action<int, bool>? btnEvent)
    {
        if (AppSceneEtudeMain.EtudeStart?.body?.tipping_chara_icon_list is not { } dealt || dealt.Length != m_iconList.Length)
            return;
        Marks = new(dealt.Length);
        setIcons(dealt);
        foreach (var (i, card) in m_iconList.Index())
            card.SetEvent(isMarked =>
            {
                Marks.Change(i);
                btnEvent?.Invoke(i, isMarked);
            });
        m_blooms.Disable();
    }

    public IEnumerator InContinue(Action? result, bool all)
    {
        if (all)
            Marks.AllChange();
        foreach (var (card, finish) in getChanges(result))
        {
            EtudeChanceMain.Sounds?.CardMove();
            card.In(finish);
            yield return Wait.Seconds(DealGap);
        }
    }

    public void Open(Action? result)
    {
        if (Marks.ExsitChange)
            EtudeChanceMain.Sounds?.CardOpen();
        foreach (var (card, finish) in getChanges(result))
            card.Open(finish);
        Marks.Reset();
    }

    /// <summary>The marks stay, for the cards that come in their place.</summary>
    public void Out(Action? result)
    {
        foreach (var (card, finish) in getChanges(Gone))
        {
            EtudeChanceMain.Sounds?.CardMove();
            card.Out(finish);
        }

        void Gone()
        {
            setIcons(Changed);
            result?.Invoke();
        }
    }

    public void Enable() => Array.ForEach(m_iconList, card => card.Enable());

    public void Disable() => Array.ForEach(m_iconList, card => card.Disable());

    public void iconShine()
    {
        if (hitCharaIds() is not { Length: > 0 } hits)
            return;
        foreach (var (i, id) in Changed.Index())
            m_blooms.SetIconShine(i, hits.Contains(id));
        m_blooms.Shine(null);
    }

    /// <summary>The marked cards, of which the last is handed the way on. Without any, that is taken at once.</summary>
    private (EtudeChanceCardIcon Card, Action? Finish)[] getChanges(Action? result)
    {
        var marked = m_iconList.Where((_, i) => Marks.IsChange(i)).ToArray();
        if (marked.Length == 0)
            result?.Invoke();
        return Array.ConvertAll(marked, card => (card, card == marked[^1] ? result : null));
    }

    private void setIcons(int[] ids)
    {
        foreach (var (i, id) in ids.Take(m_iconList.Length).Index())
        {
            if (Array.IndexOf(Icons, id) is not (>= 0 and var picture))
                continue;
            var face = $"ChanceCard_{picture + 1:00}";
            m_iconList[i].SetIcon(face);
            m_blooms.SetIcon(i, picture, face);
        }
    }

    /// <summary>Which cards are marked, as the server is told: the first card is the highest bit.</summary>
    public sealed class CardBit(int maxNum)
    {
        public int Bit { get; private set; }

        public bool ExsitChange => Bit != 0;

        public int getBit(int idx) => idx < maxNum ? 1 << (maxNum - 1 - idx) : -1;

        public bool IsChange(int idx) => getBit(idx) is > 0 and var bit && (Bit & bit) != 0;

        /// <returns>Whether the card is marked now.</returns>
        public bool Change(int idx)
        {
            Bit ^= Math.Max(0, getBit(idx));
            return IsChange(idx);
        }

        public void AllChange() => Bit = (1 << maxNum) - 1;

        public void Reset() => Bit = 0;

        public int GetChangeCount() => BitOperations.PopCount((uint)Bit);
    }
}
