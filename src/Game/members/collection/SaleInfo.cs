/*
 * Keeps one ordered selection across tabs and remembers each card's tab by card number. Init,
 * AddSelect and SubSelect each end in setDisplay, which rewrites both labels and picks the voice.
 * Cards must enter through AddSelect, because CardsOf looks up the tab of each chosen card and
 * throws if none was noted.
 */
using static K7.Game.SysString;
using Tab = K7.Game.AppSceneMember.TabListType;

namespace K7.Game;

/// <summary>The cards that are chosen to leave, from both rooms under one numbering, and what they bring.</summary>
public sealed class SaleInfo(Label m_labelCoinNum, Label m_labelCountNum)
{
    private readonly Dictionary<long, Tab> m_rooms = [];

    public CardSelection Selection { get; } = new();

    public int SelectCount => Selection.Count;

    public bool SelectMaxFlag => Selection.IsFull;

    public int SaleCoin => Selection.Cards.Sum(salePriceCoin);

    /// <summary>Who says goodbye for all: the first that was chosen.</summary>
    public int saleVoiceCharaId { get; private set; }

    /// <summary>
    /// Gives 0 when the card or its character isn't found, so the sum in SaleCoin still works.
    /// </summary>
    public static int salePriceCoin(UCardObject card) =>
        SysMaster.GetCardObject(card.card_id) is { } kind && SysMaster.GetCharaObject(kind) is { } chara
            ? CardGrowth.SalePrice(SysMaster.Growth, kind.rarity, (CharaKind)chara.chara_type, card.card_level)
            : 0;

    public void Init()
    {
        Selection.Clear();
        m_rooms.Clear();
        setDisplay();
    }

    /// <summary>Those of one room, in the order of choosing.</summary>
    public List<UCardObject> CardsOf(Tab tab) => Selection.Cards.FindAll(card => m_rooms[card.card_no] == tab);

    /// <summary>
    /// Contains must come first: m_rooms may lack the card, or still hold one that was taken back
    /// or refused by a full selection.
    /// </summary>
    public bool FindSelectCardNum(UCardObject card, Tab tab) => Selection.Contains(card) && m_rooms[card.card_no] == tab;

    public void AddSelect(UCardObject card, Tab tab)
    {
        m_rooms[card.card_no] = tab;
        Selection.Add(card);
        setDisplay();
    }

    public void SubSelect(UCardObject card, Tab tab)
    {
        if (FindSelectCardNum(card, tab))
            Selection.Remove(card);
        setDisplay();
    }

    private void setDisplay()
    {
        // With nothing chosen, the previous voice stays.
        if (Selection.Cards is [var first, ..])
            saleVoiceCharaId = SysMaster.GetCardObject(first.card_id)?.chara_id ?? 0;
        m_labelCoinNum.Write($"{(SaleCoin != 0 ? LabelColor_Positive : "[ffffff]")}{SaleCoin}");
        m_labelCountNum.Write(Selection.Counter(SelectCount, Selection.Limit));
    }
}
