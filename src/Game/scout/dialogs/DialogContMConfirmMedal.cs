namespace K7.Game;

/// <summary>What a chosen card costs in medals.</summary>
public class DialogContMConfirmMedal : Component
{
    [Authored] public Label labelText = null!;
    [Authored] public Label ctrlLabelSMedal = null!;
    [Authored] public Label ctrlMedalNum = null!;
    [Authored] public Label ctrlMedalAfterNum = null!;

    public void Show(string text, int before, int after)
    {
        labelText.Write(text);
        ctrlMedalNum.Fill(before);
        ctrlMedalAfterNum.Fill(after);
    }
}
