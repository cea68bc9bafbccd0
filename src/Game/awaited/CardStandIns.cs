namespace K7.Game;

// These stand where the cards will be: whoever brings a type of this name deletes its stand-in here.

/// <summary>The one dialog that shows a card in detail, whoever owns the card.</summary>
public sealed class UIDialogCardDetail : UIDialog
{
    public void InUserCard(
        long cardNum, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);

    public void InUserCard(
        UCardObject u_card, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);

    public void InUserStorageCard(
        UCardObject u_card, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, Action<string>? onSuccessLock,
        double? parameter_coefficient, List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);

    public void InAlbumCard(
        int cardID, int ultimate, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel,
        List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);

    public void InScoutCard(
        int cardID, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel,
        List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);

    public void InOtherCard(
        int cardID, int cardLevel, int numIntimacy, int ultimate, int numSpecialTraining, int numStarSkillLevel,
        int numAdlibSkillLevel, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge>? seasonBadges) => In(finishDel, updateDel);
}

public abstract partial class UIDialogManager
{
    public static UIDialogCardDetail CreateCardDetail(Action? finishDel, App.UI ui, string? tagName) =>
        create<UIDialogCardDetail>(
            UIDialog.Window.Wide, UIDialog.Icon.None, "", null, UIDialog.Button.S_Mi, ui, tagName,
            center: Closing(UIDialog.ButtonLabel.Close, finishDel));
}
