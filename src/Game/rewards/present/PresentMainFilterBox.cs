namespace K7.Game;

/// <summary>The filter of the box, by term and by kind.</summary>
public sealed class PresentMainFilterBox : PresentMainFilterBase
{
    protected override (UIDialog.Window, string) Content => (UIDialog.Window.Large, PresentData.PathFilterPresent);

    public override void Execute(PresentData data) => Execute(data.Box, data.BoxIdList);
}
