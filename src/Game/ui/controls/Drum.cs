using System.Globalization;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Whole numbers on a drum, the larger ones further down; the one in the middle is chosen, and a tap on another brings it
/// there. Its few rows go round, however many numbers there are, and fade towards the edges.
/// </summary>
public sealed class Drum : UIWrapContent
{
    /// <summary>Told the number that the player has turned to the middle.</summary>
    public Action<int>? Chosen;

    public int Value { get; private set; }

    private ScrollView View => field ??= Object.GetComponentInSelfOrParent<ScrollView>()!;

    /// <summary>
    /// Sets the range, and puts the value in the middle at once, or the nearest that there is. It tells nobody.
    /// </summary>
    public void Show(int min, int max, int value)
    {
        var rows = Object.Children;
        Value = Math.Clamp(value, min, max);
        (minIndex, maxIndex) = (-max, -min);
        Object.GetComponentInSelfOrParent<BoxCollider>()!.Enabled = min < max;
        var first = Math.Max(min, Math.Min(Value - rows.Count / 2, max - rows.Count + 1));
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].LocalPosition = new Vector3(0, -(first + i) * itemSize, 0);
            rows[i].SetActive(first + i <= max);
            UpdateItem(rows[i], i);
        }
        var centring = GetComponent<UICenterOnChild>()!;
        centring.onCenter = Choose;
        centring.CenterOn(rows[Value - first], immediate: true);
        Shade();
    }

    protected override void Begin()
    {
        base.Begin();
        Object.GetComponentInSelfOrParent<BoxCollider>()!.Object.GetOrAddComponent<TouchListener>().Clicked += _ => TurnToTouched();
    }

    protected override void OnMove()
    {
        base.OnMove();
        Shade();
    }

    protected override void UpdateItem(SceneObject item, int index)
    {
        var number = NumberOf(item);
        item.GetComponent<Label>()!.Text = -number >= minIndex ? number.ToString(CultureInfo.InvariantCulture) : "";
    }

    private void TurnToTouched()
    {
        if (InputRouter.Current.EventCamera is not { } camera)
            return;
        var at = Object.ToLocal(camera.ScreenToWorld(new Vector3(InputRouter.Current.Position, 0)));
        foreach (var row in Object.Children)
            if (row.ActiveSelf && Math.Abs(row.LocalPosition.Y - at.Y) < itemSize / 2f)
            {
                GetComponent<UICenterOnChild>()!.CenterOn(row);
                return;
            }
    }

    private int NumberOf(SceneObject row) => (int)MathF.Round(-row.LocalPosition.Y / itemSize);

    private void Choose(SceneObject row)
    {
        if (NumberOf(row) == Value)
            return;
        Value = NumberOf(row);
        Chosen?.Invoke(Value);
    }

    private void Shade()
    {
        foreach (var row in Object.Children)
        {
            var away = Math.Abs(row.LocalPosition.Y - View.Panel.ClipCenter.Y) / itemSize;
            row.Alpha = Math.Max(0, 1 / (1 + away) - away * 0.04f);
            row.LocalScale = new Vector3(1 - away * 0.08f, 1 - away * 0.14f, 1);
        }
    }
}
