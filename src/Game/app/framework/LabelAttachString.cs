namespace TovarLib;

/// <summary>Gives the label beside it a text of the framework's tables as soon as that is loaded, and rests then.</summary>
public sealed class LabelAttachString : Component
{
    [Authored] public int StringId;

    protected override void Tick()
    {
        if (StringManager.GetInstance() is not { } strings || !strings.IsExistCategory((uint)StringId))
            return;
        if (GetComponent<Label>() is { } label)
            label.Text = strings.getString((uint)StringId);
        Enabled = false;
    }
}
