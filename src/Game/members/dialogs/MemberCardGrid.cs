namespace K7.Game;

/// <summary>The cards that a confirmation is about, up to twenty in two rows, and how many they are. A few are shown large.</summary>
public sealed class MemberCardGrid : MonoAutoHierarchy
{
    private const int MostInRow = 10;
    private const float Width = 98, Height = 108;

    /// <summary>Each hangs on an object of its own.</summary>
    [Part] private CommonLinkIcon[] m_places = [];
    [Part] private Label m_labelCardNum = null!;

    public void Show(List<UCardObject> cards) =>
        Show(cards.ConvertAll(card => new MemberConfirmPartner.PartnerInfo(card.card_id, card.ultimate, card.card_level)));

    public void Show(List<MemberConfirmPartner.PartnerInfo> cards)
    {
        foreach (var (i, place) in m_places.Index())
            Place(place.Object.Parent!, i, cards.Count);
        foreach (var (place, (cardId, ultimate, level)) in m_places.Zip(cards))
        {
            var icon = place.GetIcon(AppSceneMember.TagName);
            icon.SetTexture(cardId, false, AppSceneMember.TagName);
            icon.SetUltimateFrame(SysMaster.GetCardObject(cardId)?.rarity ?? 0, ultimate);
            icon.EnableUltimateFrame(ultimate > 0);
            icon.SetLevel(level ?? 0);
            icon.EnableLevel(level is not null);
            icon.EnableLevelMax(SysMaster.IsCardLevelMax(cardId, ultimate, level ?? 0));
        }
        m_labelCardNum.Write($"{cards.Count}/{m_places.Length}");
    }

    private static void Place(SceneObject place, int index, int count)
    {
        place.SetActive(index < count);
        var (inRow, rows) = (Math.Min(count, MostInRow), count > MostInRow ? 2 : 1);
        // Two rows are as high as one that is twice as large.
        var size = rows == 2 ? 1 : Math.Min(2f, (float)MostInRow / Math.Max(1, inRow));
        var (column, row) = (index % MostInRow, index / MostInRow);
        place.LocalPosition = new Vector3(
            (column - (inRow - 1) / 2f) * Width * size, ((rows - 1) / 2f - row) * Height, 0);
        place.LocalScale = new Vector3(size, size, 1);
    }
}
