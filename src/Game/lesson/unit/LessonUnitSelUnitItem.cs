namespace K7.Game;

/// <summary>The page of one unit: its name, its five cards with their closeness, and whether it is the main unit.</summary>
public sealed class LessonUnitSelUnitItem : MonoAutoHierarchy
{
    [Part("MainPlate")] public SceneObject ctrlMainPlate = null!;
    [Part("Label_UnitName")] public Label labelUnitName = null!;
    [Part("Label_SText")] public Label labelSText = null!;
    [Part("Btn_Main")] public CommonButton btnMain = null!;
    [Part] private UnitRow m_row = null!;

    public LessonUnitSelUnitItem() => IsResting = true;

    /// <summary>From left to right.</summary>
    public List<UICardIcon> cardIconList { get; } = [];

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
