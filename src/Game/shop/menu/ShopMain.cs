/*
 * Runs the shop's menu and connects its buttons to the dialogs. Wake adds the dialog manager,
 * binds the buttons and fills the texts; OnStart later plays the entrance and registers endScreen
 * for leaving. The campaign caption and the room count are written in Wake and can be refreshed
 * through ResetPop and setLimit.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ShopId = K7.Game.FixedStringAppStringShop.ID;

namespace K7.Game;

/// <summary>The shop's menu.</summary>
public sealed class ShopMain : Component
{
    [Authored] private CommonAnimatorObject m_panel = null!;
    [Authored] private Guide m_charactor = null!;
    [Authored] private SceneObject m_buttonBuy = null!;
    [Authored] private SceneObject m_buttonConfirm = null!;
    [Authored] private SceneObject m_buttonLp = null!;
    [Authored] private SceneObject m_buttonSp = null!;
    [Authored] private SceneObject m_buttonLimit = null!;
    [Authored] private SceneObject m_buttonHistory = null!;
    [Authored] private SceneObject m_eventObj = null!;
    [Authored] private Label m_eventLabel = null!;
    [Authored] private Label m_labelNum = null!;

    private ShopDialogManager _dialogs = null!;

    public void OnStart()
    {
        m_panel.In();
        m_charactor.In();
        MenuScreen.SetLeaving(endScreen);
    }

    public void ResetPop()
    {
        var caption = getCampaignBuy();
        // A null caption means there is nothing to announce, so the whole event object is hidden.
        m_eventObj.SetActive(caption is not null);
        m_eventLabel.Write(caption);
    }

    public void setLimit() => m_labelNum.Write($"{SysUser.CardCountMax}/{Sys.CardListCountMax}");

    public void Greet(string cue) => m_charactor.Speak(cue);

    public void pressOpenMax()
    {
        // The maximum is tested first, so a player without space for another step is told so and
        // is not offered gems. With a maximum of 300, room for 295 can still grow, but 296 cannot.
        if (Sys.CardListCountMax < SysUser.CardCountMax + ShopExtendConfirm.Step)
            _dialogs.InExtendMax();
        else if (SysUser.DiamondCount >= ShopDialogManager.DiamondConsumption)
            _dialogs.InExtendConfirm();
        else
            _dialogs.InLackJewel();
    }

    protected override void Wake()
    {
        // Comes first because the button handlers below are bound to this object's methods.
        _dialogs = Object.AddComponent<ShopDialogManager>();
        // The dialog manager calls this when the result of an extension is closed, so the count
        // changes only then.
        _dialogs.SetLimit = setLimit;
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetShop(ShopId.Sp_Title01), SysString.GetShop(ShopId.Sp_Title01_FlowText01),
            SysString.GetShop(ShopId.Sp_Title01_FlowText02), SysString.GetShop(ShopId.Sp_Title01_FlowText03));
        m_buttonBuy.OnTap(_dialogs.InBuyJewel);
        m_buttonConfirm.OnTap(_dialogs.InConfirmJewel);
        m_buttonLp.OnTap(_dialogs.InRecoverLP);
        m_buttonSp.OnTap(_dialogs.InRecoverSP);
        m_buttonLimit.OnTap(pressOpenMax);
        // The history is requested at each tap, and the dialog is passed on as the step after the
        // answer, because it reads the stored response.
        m_buttonHistory.OnTap(() => SysRequestShop.Support(DialogNetworkError.OrTop(_dialogs.InBopJewel)));
        m_charactor.ShowPicture(AppSceneShop.TagName);
        ResetPop();
        setLimit();
    }

    /// <summary>The caption about the first purchase goes with the last bonus.</summary>
    private static string? getCampaignBuy()
    {
        // Only the first row aimed at the menu counts; a missing table is treated as empty.
        var campaign =
            Array.Find(SysMaster.Instance.m_campaign ?? [], row => row.campaign_target == (int)Sys.CampaignTarget.Menu);
        // Covers both a missing campaign and one without a text id.
        if (campaign?.campaign_detail_name_id is not { } textId)
            return null;
        var caption = SysString.GetCommon(textId);
        // The first-purchase campaign is recognised by its displayed text, not its id, so another
        // id with the same wording is hidden too once the bonuses are used up.
        return caption == SysString.GetCommon(CommonId.SP_Campaign02) && SysUser.IsAllGetProductBonusObject() ? null : caption;
    }

    private void endScreen(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        m_charactor.Out();
        // The next screen waits for the panel's exit alone; the character leaves alongside it.
        m_panel.Out(next);
    }
}
