/*
 * Lays the members out on a fixed grid of name buttons and keeps track of which one has the focus.
 * Init deals the members out in ascending id and registers the owned ones. A tap goes through
 * btnFocus, which moves the highlight and reports whether anything changed; only then does the
 * click action run. Set moves the focus from code without that action.
 */
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>A button for every member, a row for every team. Those whom the player doesn't have can't be pressed.</summary>
public sealed class UIDialogArbeitUnitSelFilterBtnChrName : MonoAutoHierarchy
{
    private const string BtnNormal = "SortSelBtn_0";
    private const string BtnFocus = "SortSelBtn_1";
    private const int Rows = 4;
    private const int IdsInARow = 10;

    /// <summary>
    /// Owned members alone, so a button that can't be pressed doesn't get the focus look either.
    /// </summary>
    private readonly Dictionary<int, BoxCollider> m_owned = [];
    [Part] private BoxCollider[] btnFilter = [];
    private int m_charaId;

    /// <summary>
    /// The values also serve as colour indexes for the label in Show, so their order matters.
    /// </summary>
    private enum Look
    {
        Usual,
        Focus,
        Disable,
    }

    public void Init(Action<int> click) => initBtnSet(click);

    public void initBtnSet(Action<int> click)
    {
        var charas = ArbeitUnitSelDataManager.Instance!.Data.Chara;
        var (waiting, owned) = (new Queue<MCharaObject>(charas.GetMasterTypeMain()), charas.GetUserTypeMain());
        foreach (var (i, button) in btnFilter.Index())
        {
            // Rows count from 1. With 20 buttons there are 5 to a row, so button 5 is in row 2.
            // Needs at least as many buttons as Rows, or the division is by zero.
            var row = i / (btnFilter.Length / Rows) + 1;
            // Row 1 takes ids up to 10, row 2 up to 20. If id 11 is next while row 1 still has
            // buttons, these stay hidden and it waits for row 2. This relies on the members being
            // sorted by id.
            var fits = waiting.TryPeek(out var chara) && chara.chara_id <= IdsInARow * row;
            button.Object.Parent!.SetActive(fits);
            if (fits)
                btnRegist(button, waiting.Dequeue(), owned.Contains(chara!), click);
        }
    }

    public bool Set(int charaId) => btnFocus(charaId);

    /// <returns>Whether somebody else had the focus.</returns>
    public bool btnFocus(int charaId)
    {
        if (charaId == m_charaId)
            return false;
        // Finds nothing at first, when m_charaId is still 0, or when the last id wasn't an owned
        // member.
        if (m_owned.TryGetValue(m_charaId, out var old))
            Show(old, Look.Usual);
        // The new id is stored even if it has no button, so the old highlight goes out all the
        // same.
        if (m_owned.TryGetValue(m_charaId = charaId, out var button))
            Show(button, Look.Focus);
        return true;
    }

    private static void Show(BoxCollider button, Look look)
    {
        // The focused button is switched off too, as pressing it would change nothing.
        button.Enabled = look == Look.Usual;
        button.GetComponent<Sprite>()!.SpriteName = look == Look.Focus ? BtnFocus : BtnNormal;
        button.GetComponent<WidgetColorContainer>()!.ApplyColorIndex = look == Look.Disable ? 1 : 0;
        button.Object.Parent!.GetComponentInChildren<UILabelColorContainer>(true)!.ApplyColorIndex = (int)look;
    }

    private void btnRegist(BoxCollider button, MCharaObject chara, bool isOwned, Action<int> click)
    {
        button.Object.Parent!.GetComponentInChildren<Label>(true)!.Text = SysString.GetD_FirstName(chara.chara_first_name_id);
        button.Object.OnTap(() =>
        {
            if (btnFocus(chara.chara_id))
                click(chara.chara_id);
        });
        Show(button, isOwned ? Look.Usual : Look.Disable);
        if (isOwned)
            m_owned[chara.chara_id] = button;
    }
}
