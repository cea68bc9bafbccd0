/*
 * Fills a row for one card in either of two ways, by choice or by revival. Both start with
 * cardSetCommon, which writes what the ways share, and end with Enable, which settles whether the
 * button takes taps. The revival way also attaches the tap that opens the dialog; the choice way
 * attaches none.
 */
using K7.Engine.Input;
using TovarLib;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>A card that can be chosen, with its values, its skills, and a button.</summary>
public sealed class DialogContWScoutItem : Component
{
    [Authored] public Label labelName = null!;
    [Authored] public SceneObject btnScout = null!;
    [Authored] private CommonLinkIcon linkIcon = null!;
    [Authored] private Label coLabelNum = null!;
    [Authored] private Label acLabelNum = null!;
    [Authored] private Label srLabelNum = null!;
    [Authored] private Label leadSkillLabel = null!;
    [Authored] private Label adlibSkillLabel = null!;
    [Authored] private Label labelSRest = null!;
    [Authored] private UILabelColorContainer labelColorContainer = null!;
    [Authored] private WidgetColorContainer widgetColorContainer = null!;
    [Authored] private BoxCollider col = null!;
    [Authored] private Label labelBtn = null!;

    public int cardId { get; private set; }

    public void CardSettingChoice(int cardId_, int scoutId_)
    {
        var scout = SysMaster.GetScoutObject(scoutId_)!;
        cardSetCommon(cardId_);
        labelSRest.Object.SetActive(false);
        // Holding exactly the cost is enough: at a cost of 10, 10 enables the button and 9
        // doesn't.
        Enable(ScoutManager.Held(scout) >= scout.ticket_consume_num1);
    }

    /// <param name="rest_">How often the card can still be taken.</param>
    /// <param name="possessionCoin_">The player's medals for its rarity.</param>
    public void CardSettingRivaival(int cardId_, int rest_, int possessionCoin_, int scoutId_)
    {
        cardSetCommon(cardId_);
        // The tap reads the cardId property when it is pressed, so it concerns the card the row
        // shows by then, while scoutId_ stays the one passed in this call.
        btnScout.OnTap(() => ScoutManager.instance.ScoutDialog(ScoutTexts.Of(Sc.Sc_Dialog_Title04),
            "[323232FF]" + ScoutTexts.Of(Sc.Sc_Dialog_Text05, ScoutTexts.Of(Cmn.RevivalMedal), 1, SysString.UnitSheet,
                SysString.GetCardNameFull_oneLine(cardId), 1),
            scoutId_, Sys.ScoutType.Revival, Consume.Item, ScoutManager.ResultBtnType.okOnly, cardId));
        labelSRest.Object.SetActive(rest_ != 0);
        if (rest_ != 0)
            labelSRest.Fill(rest_);
        else
            labelBtn.Write(ScoutTexts.Of(Sc.Sc_Btn04));
        // Both must be nonzero: with 2 left and no medals the row still shows the 2, but its
        // button is disabled.
        Enable(rest_ != 0 && possessionCoin_ != 0);
    }

    private void cardSetCommon(int cardId_)
    {
        var card = SysMaster.GetCardObject(cardId_)!;
        cardId = cardId_;
        // Written at each filling, so a row that showed Sc_Btn04 for a card with none left doesn't
        // keep it for the next card.
        labelBtn.Write(ScoutTexts.Of(Sc.Sc_Btn03));
        labelName.Write(ScoutTexts.CardName(card));
        coLabelNum.Write(ScoutTexts.Number(card.comedy));
        acLabelNum.Write(ScoutTexts.Number(card.action));
        srLabelNum.Write(ScoutTexts.Number(card.serious));
        leadSkillLabel.Write(SysMaster.GetStarSkillEffectString(cardId_, 1, AppSceneScout.TagName));
        adlibSkillLabel.Write(SysMaster.GetAdlibSkillEffectString(cardId_, 1, AppSceneScout.TagName));
        ScoutCardIcon.Show(linkIcon, card);
    }

    private void Enable(bool enable)
    {
        col.Enabled = enable;
        // Index 0 stands for enabled and 1 for disabled. Both containers get the same index before
        // their colours are applied, so they don't disagree.
        labelColorContainer.ApplyColorIndex = widgetColorContainer.ApplyColorIndex = enable ? 0 : 1;
        labelColorContainer.ApplyColor();
        widgetColorContainer.ApplyColor();
    }
}
