/*
 * Keeps the filter of the recommendation dialog: a set of rarities and one kind of card. Init
 * loads the stored rarities and the starting kind, each press builds a new list that setButton
 * shows, and SelectButtonCommit stores it. Until that commit the presses change only this object,
 * so the stored choice stays as it was.
 */
namespace K7.Game;

/// <summary>
/// What the recommendation of partners may use: which cards, and of which rarities. The rarities are kept for the run.
/// </summary>
public sealed class MemberLevelUpRecommended : MonoAutoHierarchy
{
    public const string RarityButtonTypeKey = "Member_LevelUp_Recommended_Rarity";

    [Part("Rarities/*")] private CommonSortButton[] m_rarityButtonGroup = [];
    [Part] private ChoiceRow m_memberButtonGroup = null!;
    private bool m_isGrayedOut;

    public enum RarityButtonType
    {
        None,
        /// <summary>
        /// Buttons are matched by position as N + i, so N, R, SR and All must stay consecutive and
        /// in the order of the buttons.
        /// </summary>
        N,
        R,
        SR,
        All,
    }

    public enum MemberButtonType
    {
        None,
        /// <summary>
        /// The order follows the choice row: position 0 is Member, position 2 is SkillOthers.
        /// </summary>
        Member,
        ExpOthers,
        SkillOthers,
    }

    /// <summary>As the player last confirmed them.</summary>
    public List<RarityButtonType> SelectRarityButtonTypeList
    {
        // If nothing is stored, or something other than such a list, every rarity is allowed.
        get => AppGlobalManager.GetObject(RarityButtonTypeKey, null) as List<RarityButtonType> ?? [RarityButtonType.All];
        set => AppGlobalManager.SetObject(RarityButtonTypeKey, value);
    }

    /// <summary>As the buttons show them.</summary>
    public List<RarityButtonType> CurrentSelectButtonTypeList { get; private set; } = [];

    public MemberButtonType SelectMemberButtonType => MemberButtonType.Member + m_memberButtonGroup.Chosen;

    /// <summary>One rarity more or less. None, and all three, are "All".</summary>
    public static List<RarityButtonType> Pressed(List<RarityButtonType> chosen, RarityButtonType pressed)
    {
        // FindAll makes a new list, so the one passed in stays unchanged. From All, pressing R
        // gives [R]; from [N], pressing N leaves nothing and gives All; from [N, R], pressing SR
        // makes three and gives All.
        var now = chosen.FindAll(rarity => rarity != RarityButtonType.All);
        if (!now.Remove(pressed))
            now.Add(pressed);
        return pressed == RarityButtonType.All || now.Count is 0 or 3 ? [RarityButtonType.All] : now;
    }

    /// <param name="grayedOut_">Whether the commonest cards are of no use.</param>
    public void Init(bool grayedOut_, MemberButtonType memberButtonType)
    {
        m_isGrayedOut = grayedOut_;
        var kept = SelectRarityButtonTypeList;
        // A lone N would leave only the greyed-out button chosen, so R takes its place. The stored
        // list is copied, not shared.
        setButton(grayedOut_ && kept is [RarityButtonType.N] ? [RarityButtonType.R] : [.. kept]);
        if (memberButtonType != MemberButtonType.None)
            m_memberButtonGroup.Choose(memberButtonType - MemberButtonType.Member);
    }

    public void SelectButtonCommit() => SelectRarityButtonTypeList = CurrentSelectButtonTypeList;

    protected override void Wake()
    {
        // Each pass has its own i, so every button keeps its own rarity.
        foreach (var (i, button) in m_rarityButtonGroup.Index())
            button.SetDelegate(_ => setButton(Pressed(CurrentSelectButtonTypeList, RarityButtonType.N + i)));
    }

    private void setButton(List<RarityButtonType> chosen)
    {
        CurrentSelectButtonTypeList = chosen;
        foreach (var (i, button) in m_rarityButtonGroup.Index())
        {
            var isGrayedOut = m_isGrayedOut && RarityButtonType.N + i == RarityButtonType.N;
            button.EnableButtonColor(!isGrayedOut && chosen.Contains(RarityButtonType.N + i));
            button.SetGreyedOut(isGrayedOut);
            // Grey is only a look; without its collider the button can't be pressed either.
            button.EnableCollider(!isGrayedOut);
        }
    }
}
