/*
 * Draws one side of a before-and-after pair of cards. Setup prepares the icon, Draw fills the side
 * or blanks it, and CompareWith then colours its values against the other side. That comparison
 * reads the numbers left by the last Draw of each side, so both must be drawn first. Drawing again
 * writes the values plain, which removes an earlier comparison.
 */
namespace K7.Game;

/// <summary>One side of a comparison: a card's icon, how far it has come, its values and its skills.</summary>
public sealed class CardDetail : MonoAutoHierarchy
{
    [Part] private CommonLinkIcon? m_linkItem;
    [Part("Closeness")] private CommonCardGauges? m_closeness;
    [Part("Evolution")] private CommonCardGauges? m_evolution;
    [Part("Training")] private CommonCardGauges? m_training;
    /// <summary>
    /// Values are written and compared by position, so both sides need their objects in this same
    /// order.
    /// </summary>
    [Part] private CardDetailParam[] m_params = []; // comedy, action, serious
    [Part("LeadSkill")] private CardDetailSkill? m_leadSkill;
    [Part("AdlibSkill")] private CardDetailSkill? m_adlibSkill;

    private UCardObject? m_current_card_num;
    private string m_tagName = "";

    /// <param name="onLongTap">Told the card when its icon is held.</param>
    public void Setup(string tagName, Action<UCardObject> onLongTap)
    {
        m_tagName = tagName;
        m_linkItem?.GetIcon(tagName).DisabledScrollViewItem();
        m_linkItem?.GetIcon(tagName).SetLongTap(() =>
        {
            // Read when the icon is held, not at Setup, so one handler serves whichever card was
            // drawn last and does nothing on an empty side.
            if (m_current_card_num is { } card)
                onLongTap(card);
        });
    }

    public void Draw(UCardObject? u_card, CardBoosts boosts)
    {
        m_current_card_num = u_card;
        var m_card = u_card is null ? null : SysMaster.GetCardObject(u_card.card_id);
        // Comes before the early return, so that an empty side loses the previous card's icon too.
        DrawIcon(u_card, m_card);
        if (u_card is null || m_card is null)
        {
            Blank();
            return;
        }
        m_closeness?.SetIntimacy(SysUser.GetIntimacy(u_card.card_id), SysMaster.GetIntimacyMax_01(u_card.card_id));
        m_evolution?.Set(m_card.bloom, Sys.BloomCountMax, 1);
        m_training?.SetTraining(u_card.specialtraining);
        var values = SysMaster.GetCardParamator(
            u_card.card_id, u_card.card_level, u_card.specialtraining, boosts.CoefficientOf(u_card.card_id));
        SetValues(values.comedy, values.action, values.serious);
        // The adlib level follows from the special trainings, whereas the lead skill's is kept on
        // the card. Both levels are written even if the card lacks the skill; only the text is
        // then empty.
        var adlibLevel = SysUser.GetAdlibSkillLevel(u_card.specialtraining);
        m_leadSkill?.Write(
            u_card.star_level,
            m_card.skill_star_id is null ? "" : SysMaster.GetStarSkillEffectString(u_card.card_id, u_card.star_level, m_tagName));
        m_adlibSkill?.Write(
            adlibLevel,
            m_card.skill_adlib_id is null ? "" : SysMaster.GetAdlibSkillEffectString(u_card.card_id, adlibLevel, m_tagName));
    }

    /// <summary>Marks each value as better, equal or worse.</summary>
    public void CompareWith(CardDetail other)
    {
        // Changes this side only: 120 here against 100 there gives the positive colour and
        // ArrowUp, and the other side stays as it was.
        for (var i = 0; i < m_params.Length && i < other.m_params.Length; i++)
            m_params[i].CompareWith(other.m_params[i].num);
    }

    private void DrawIcon(UCardObject? u_card, MCardObject? m_card)
    {
        if (m_linkItem?.GetIcon(m_tagName) is not { } icon)
            return;
        icon.DisableAll();
        icon.SetTexture(u_card?.card_id ?? 0, true, m_tagName);
        if (icon.col is { } collider)
            collider.Enabled = u_card is not null;
        // With no card the comparison is null == 1, which is false, so the frame is off.
        icon.EnableUltimateFrame(u_card?.ultimate == 1);
        icon.SetUltimateFrame(m_card?.rarity ?? 0, u_card?.ultimate ?? 0);
    }

    private void Blank()
    {
        m_closeness?.SetIntimacy(0, 0);
        m_evolution?.Set(0, 0, 1);
        m_training?.Set(0, 0, 1);
        SetValues(0, 0, 0);
        // A null level clears the level label, where a number would still show one.
        m_leadSkill?.Write(null, "");
        m_adlibSkill?.Write(null, "");
    }

    private void SetValues(params ReadOnlySpan<int> values)
    {
        // Stops at the shorter of the two, so a layout with fewer value objects is filled as far
        // as it goes.
        for (var i = 0; i < m_params.Length && i < values.Length; i++)
            m_params[i].Write(values[i]);
    }
}
