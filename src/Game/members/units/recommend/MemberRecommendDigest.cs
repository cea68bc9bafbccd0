namespace K7.Game;

/// <summary>What the recommendation of a unit for acts should go by, and whether an event's favourites come first.</summary>
public sealed class MemberRecommendDigest : MonoAutoHierarchy
{
    [Authored] private ChoiceRow m_paramButtons = null!;
    [Authored] private ChoiceRow m_attributeButtons = null!;

    public enum SelectParam
    {
        Normal,
        Boost,
    }

    public enum SelectAttribute
    {
        All,
        Comedy,
        Action,
        Serious,
    }

    // What the player last confirmed
    public SelectParam FixSelectParam { get; private set; }

    public SelectAttribute FixSelectAttribute { get; private set; }

    public void OnInit() => (FixSelectParam, FixSelectAttribute) = (SelectParam.Normal, SelectAttribute.All);

    public void OnStart()
    {
        m_paramButtons.Choose((int)FixSelectParam);
        m_attributeButtons.Choose((int)FixSelectAttribute);
    }

    public void OnOkButton(Action<SelectParam, SelectAttribute>? del_)
    {
        (FixSelectParam, FixSelectAttribute) = ((SelectParam)m_paramButtons.Chosen, (SelectAttribute)m_attributeButtons.Chosen);
        del_?.Invoke(FixSelectParam, FixSelectAttribute);
    }

    public void OnCancelButton() => OnStart();
}
