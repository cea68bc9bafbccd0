using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The card's character in person: small, alive, and happy to be touched. The figures are made with the dialog; a card only
/// chooses one and dresses it.
/// </summary>
public sealed class UIDialogCardDetailSdChr : MonoAutoHierarchy
{
    [Part("Link_Sd")] private SceneObject? m_linkSd;
    [Part] private BoxCollider? m_col;
    private SdChr? m_sdChr;
    private SdZorivar? m_sdZorivar;
    private SdDizoduzuz? m_sdDizoduzuz;
    private SdChrBase? m_sdChrBase;

    /// <summary>Called once, when the dialog has been built.</summary>
    public void CreateSd(string tagName)
    {
        var parent = m_linkSd ?? Object;
        m_sdChr = new SdChr(parent, tagName);
        m_sdZorivar = new SdZorivar(parent, tagName);
        m_sdDizoduzuz = new SdDizoduzuz(parent, tagName);
        if (m_col is not null)
            m_col.Object.GetOrAddComponent<TouchListener>().Clicked += _ => m_sdChrBase?.TouchAction();
    }

    public void Init(MCardObject card)
    {
        m_sdChrBase?.SetActive(false);
        var type = (Sys.CharaType)(SysMaster.GetCharaObject(card)?.chara_type ?? 0);
        m_sdChrBase = type switch
        {
            >= Sys.CharaType.Main and <= Sys.CharaType.ExpOthers => m_sdChr,
            Sys.CharaType.SkillOthers => m_sdZorivar,
            Sys.CharaType.SellOthers => m_sdDizoduzuz,
            _ => null,
        };
        if (m_sdChrBase is null)
        {
            App.LogFatal($"chrType is error:[{(int)type}]");
            return;
        }
        m_sdChrBase.SetTexture(
            AppResourceManager.Load<Texture>(SysPath.GetSdChr(card.card_id), UIDialogCardDetail.CardTextureTagName));
        m_sdChrBase.SetEffect(card);
        m_sdChrBase.SetActive(true);
    }

    /// <summary>The figure lives while its page is shown.</summary>
    public void Enable(bool enable)
    {
        if (Object.ActiveSelf == enable)
            return;
        SetActive(enable);
        m_procedure.Func = enable ? m_sdChrBase is null ? null : m_sdChrBase.TimeUpdate : null;
        if (enable)
            m_sdChrBase?.AnimeWait();
        else
            m_sdChrBase?.AnimeStop();
    }
}
