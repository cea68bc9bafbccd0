/*
 * Shows the scout's cards, gem counts and draw buttons, then tells which rarity is promised and in
 * which round. For that, setDecisionLabel compares the player's next round with the promises in
 * the master data.
 */
using TovarLib;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The panel that promises certain cards in certain rounds of ten.</summary>
public sealed class ScoutItemDecision : ScoutItemBase
{
    [Authored] private Label m_decisionText01 = null!;
    [Authored] private Label m_decisionText02 = null!;
    [Authored] private WidgetColorContainer m_decisionBase = null!;

    /// <summary>The number of the player's next round.</summary>
    public static int NextRound(int scoutId) => (SysUser.GetScoutDecisionObject(scoutId)?.decision_count ?? 0) + 1;

    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        ScrollViewCardCreate();
        ShowGems(withFree: true);
        OfferOneAndTen();
        setDecisionLabel();
    }

    private void setDecisionLabel()
    {
        var round = NextRound(m_scoutId);
        // Takes the first listed row at or after the next round: with 2 rounds done and rows for 3
        // and 6, that is row 3. When none is left, the texts are swapped and the colour changes.
        if (SysMaster.GetScoutDecisionObjectList(m_scoutId)?.Find(row => row.decision_count >= round) is not { } promise)
        {
            m_decisionText01.Object.SetActive(false);
            m_decisionText02.Object.SetActive(true);
            m_decisionBase.ApplyColorIndex = 1;
            m_decisionBase.ApplyColor();
            return;
        }
        var rarity = SysMaster.GetCardObject(promise.card_id)?.rarity ?? 0;
        // Only a promise for this very round changes the ten button; rarities 2 to 4 pick sprites
        // 01 to 03.
        if (promise.decision_count == round && rarity is >= 2 and <= 4)
            Buttons[1].SetSprite("Sc_RarityBtn0" + ScoutTexts.Number(rarity - 1));
        m_decisionText01.Write(ScoutTexts.Of(Sc.Sc_InfoSet07, ScoutTexts.Number(round), promise.decision_count,
            rarity is >= 1 and <= 4 ? SysString.GetRarityName(rarity) : ""));
    }
}
