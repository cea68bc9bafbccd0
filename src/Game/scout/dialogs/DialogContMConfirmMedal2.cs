using Cmn = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The same for medals of which there are several kinds: by rarity, or by season.</summary>
public sealed class DialogContMConfirmMedal2 : DialogContMConfirmMedal
{
    [Authored] public Sprite icon = null!;

    public void ShowRarity(int rarity)
    {
        var hasMedal = rarity is >= (int)Sys.Rarity.R and <= (int)Sys.Rarity.SSR;
        ctrlLabelSMedal.Fill(hasMedal ? SysString.GetRarityName(rarity) : "", ScoutTexts.Of(Cmn.RevivalMedal));
        icon.SpriteName = "IconMedal0" + ScoutTexts.Number(hasMedal ? rarity + 1 : null);
    }

    public void ShowSeason(int? medalId)
    {
        var season = ScoutTexts.Season(medalId);
        ctrlLabelSMedal.Write(ScoutTexts.Of(Cmn.ClassBdRevivalMedal2, season, ""));
        icon.SpriteName = season == "" ? "" : "IconMedal0" + ScoutTexts.Number(medalId - ScoutManager.SpringMedalId + 6);
    }
}
