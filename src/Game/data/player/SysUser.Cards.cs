using TovarLib;

namespace K7.Game;

/// <summary>How far the player's cards have come, and how card displays show it.</summary>
public static partial class SysUser
{
    public static bool IsCardLevelMax(long cardNo) =>
        GetCardObject(cardNo) is { } card && SysMaster.IsCardLevelMax(card.card_id, card.ultimate, card.card_level);

    /// <summary>How far a card is on the way to its next level, from 0 to 1; 0 when there is none.</summary>
    /// <param name="addLevel">The levels that it is about to gain.</param>
    /// <param name="addTotalExp">The experience that it is about to gain.</param>
    public static float CardNextLevelGauge(UCardObject u_card, int addLevel, uint addTotalExp)
    {
        if (SysMaster.IsCardLevelMax(u_card.card_id, u_card.ultimate, u_card.card_level))
            return 0;
        var level = u_card.card_level + addLevel;
        return Fill(
            u_card.card_exp + addTotalExp,
            SysMaster.GetLevelTotalExp(level, u_card.card_id),
            SysMaster.GetLevelTotalExp(level + 1, u_card.card_id));
    }

    public static int GetAdlibSkillLevel(int specialtraining_) => SkillBook.AdlibLevel(specialtraining_);

    /// <summary>How close the player is to the card's character, by the number of an owned card.</summary>
    public static int GetIntimacy(long card_no) => GetCardObject(card_no) is { } card ? GetIntimacy(card.card_id) : 0;

    /// <summary>The same by what card it is.</summary>
    public static int GetIntimacy(int card_id) =>
        SysMaster.GetCardObject(card_id) is { } card ? GetUCardIntimacyObject(card.bloom_group_id)?.intimacy ?? 0 : 0;

    /// <summary>Shows intimacy on three gauges of 100 each. A full one has the second colour.</summary>
    /// <param name="init">Whether to show only the gauges first that the card can fill.</param>
    public static void SetIntimacy(
        int intimacy,
        int intimacy_max,
        Sprite? gauge01,
        Sprite? gauge02,
        Sprite? gauge03,
        Sprite? gaugeBase01,
        Sprite? gaugeBase02,
        Sprite? gaugeBase03,
        bool init)
    {
        ReadOnlySpan<Sprite?> gauges = [gauge01, gauge02, gauge03], bases = [gaugeBase01, gaugeBase02, gaugeBase03];
        for (var i = 0; i < gauges.Length; i++)
        {
            if (init && intimacy_max is 0 or 100 or 200 or 300)
            {
                gauges[i].OrNone()?.Object.SetActive(intimacy_max > i * 100);
                bases[i].OrNone()?.Object.SetActive(intimacy_max > i * 100);
            }
            if (intimacy is < 0 or > 300 || gauges[i].OrNone() is not { } gauge)
                continue;
            gauge.FillAmount = (intimacy - i * 100) / 100f;
            SetColor(gauge, gauge.FillAmount == 1 ? 1 : 0);
        }
    }

    /// <summary>
    /// Lights two marks for the blooms of a card. Those that only another card of its group has reached show in another colour.
    /// </summary>
    public static void SetBloom(int evoNum, int bloom_group_id, Sprite? mark01, Sprite? mark02, bool isMyCard)
    {
        if (evoNum is < 0 or > Sys.BloomCountMax)
            return;
        var reached = isMyCard ? CardBloomManager.GetBloomNum(bloom_group_id) : 0;
        Show(mark01, 1);
        Show(mark02, 2);

        void Show(Sprite? mark, int bloom)
        {
            if (mark.OrNone() is not { } sprite)
                return;
            sprite.Object.SetActive(Math.Max(evoNum, reached) >= bloom);
            SetColor(sprite, evoNum >= bloom ? 1 : 0);
        }
    }

    private static void SetColor(Sprite sprite, int index)
    {
        if (sprite.GetComponent<WidgetColorContainer>() is { } colors)
            colors.ApplyColorIndex = index;
    }
}
