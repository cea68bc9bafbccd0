using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The page of one unit: its name, its five cards with their closeness, and whether it is the main unit.</summary>
public sealed class LessonUnitSelUnitItem : MonoAutoHierarchy
{
    [Authored] public SceneObject ctrlMainPlate = null!;
    [Authored] public Label labelUnitName = null!;
    [Authored] public Label labelSText = null!;
    [Authored] public CommonButton btnMain = null!;
    [Authored] private UnitRow m_row = null!;

    public LessonUnitSelUnitItem() => IsResting = true;

    /// <summary>From left to right.</summary>
    public List<UICardIcon> cardIconList { get; } = [];

    public override void Reset()
    {
        ctrlMainPlate = Object.Part("MainPlate");
        setHierarchy(ref labelUnitName!, "Label_UnitName", true);
        setHierarchy(ref labelSText!, "Label_SText", true);
        setHierarchy(ref btnMain!, "Btn_Main", true);
        setHierarchy(ref m_row!);
    }

    public void MakeIcons(string tag)
    {
        foreach (var slot in UnitRow.Order)
            cardIconList.Add(m_row.In<CommonLinkIcon>(slot)!.GetIcon(tag));
    }

    /// <param name="index">From the left, from 0.</param>
    public ClosenessHearts HeartsAt(int index) => m_row.In<ClosenessHearts>(UnitRow.Order[index])!;

    public void ShowAsMain(bool isMain)
    {
        ctrlMainPlate.SetActive(isMain);
        if (isMain)
            btnMain.Disable();
        else
            btnMain.Enable();
    }
}
