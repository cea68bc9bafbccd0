using System.Collections;
using K7.Engine.Input;
using TovarLib;
using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// The bar of a dialog's buttons, each known by its place. The back key presses it, too: its only button, or the one whose
/// text means "close".
/// </summary>
public sealed class UIDialogButton : MonoAutoHierarchy
{
    [Part] private CommonDialogButton[] m_buttons = [];
    private float[]? m_positionX_default;

    public void SetLabel(Position position, string? text) => At(position)?.Say(text);

    public void Enable(Position position, bool enable)
    {
        if (enable)
            At(position)?.Enable();
        else
            At(position)?.Disable();
    }

    /// <summary>
    /// For a button that costs something, and comes where one has just been tapping for something else: it can be pressed once
    /// that has stopped. Call it when the dialog sets off to come.
    /// </summary>
    public void EnableLater(Position position)
    {
        Enable(position, false);
        Run(Steps());

        IEnumerator Steps()
        {
            yield return InputRouter.Current.Calm();
            Enable(position, true);
        }
    }

    public void EnableRight(bool enable) => Enable(Position.Right, enable);

    /// <summary>Whether the button takes touches; it looks the same.</summary>
    public void EnableColliderOnly(Position position, bool enable) => At(position)?.EnableCollider(enable);

    /// <summary>Sets what a press does. A greyed-out button does nothing.</summary>
    public void SetDelegate(Position position, Action? callback) => At(position)?.SetDelegate(state =>
    {
        if (state != CommonButton.State.NonGreyedOut)
            return;
        InputRouter.CurrentOrNone?.TakeWholeClick();
        callback?.Invoke();
    });

    public void SetActive(Position position, bool enable) => At(position)?.Object.SetActive(enable);

    /// <summary>Takes a button away or brings it back. The others move to the middle meanwhile.</summary>
    public void Hide(Position position, bool isHide)
    {
        m_positionX_default ??= Array.ConvertAll(m_buttons, button => button.Object.LocalPosition.X);
        foreach (var button in m_buttons)
            if (button.GetPosition == position)
                button.Object.SetActive(!isHide);
        var way = Middle(shownOnly: true) - Middle(shownOnly: false);
        for (var i = 0; i < m_buttons.Length; i++)
        {
            var at = m_buttons[i].Object;
            at.LocalPosition = at.LocalPosition with { X = m_positionX_default[i] - way };
        }
    }

    /// <summary>Dresses the bar for a celebration, or for every day.</summary>
    public void Celebrate(bool isOn)
    {
        foreach (var button in m_buttons)
            button.BeGlad(isOn && m_buttons.Length == 1);
    }

    /// <summary>The buttons that can be pressed now.</summary>
    public List<CommonDialogButton> GetActiveList()
    {
        var active = new List<CommonDialogButton>();
        foreach (var button in m_buttons)
            if (button is { IsActive: true, IsGreyedOut: false })
                active.Add(button);
        return active;
    }

    /// <summary>Whether the player could tap the bar: nothing lies over its first button.</summary>
    public bool IsPress()
    {
        foreach (var button in m_buttons)
            if (button is { IsActive: true, IsCollider: true, Collider: { } collider })
                return !AppAndroidBackManager.IsOverlapInList(collider);
        return false;
    }

    /// <summary>Presses the button that leads back, if there is one.</summary>
    public void ForcePress()
    {
        var active = GetActiveList();
        var target = active.Count == 1 ? active[0] : Array.Find(m_buttons, button => isCloseTargetString(button.Text));
        target?.CallBack?.Invoke(target.Object);
    }

    /// <summary>Whether the text means "close" on the current screen, whose own words are gone while it is left.</summary>
    private static bool isCloseTargetString(string text)
    {
        if (AppAndroidBackManager.GetAsset is not { } asset)
            return false;
        var scene = AppScreen.GetScene(AppSceneManager.CurrentScreen).ToString();
        foreach (var word in asset.list)
            if ((word.SceneType == nameof(AppSceneType.SceneType.None) || word.SceneType == scene)
                && Enum.TryParse<FixedStringAppCategory.ID>(word.Category, out var category)
                && FixedStringManager.Instance is { } texts && texts.IsLoaded(category)
                && texts.GetString(category, word.ID) == text)
                return true;
        return false;
    }

    /// <summary>The middle of the buttons' first places.</summary>
    private float Middle(bool shownOnly)
    {
        var (sum, count) = (0f, 0);
        for (var i = 0; i < m_buttons.Length; i++)
            if (!shownOnly || m_buttons[i].IsActive)
                (sum, count) = (sum + m_positionX_default![i], count + 1);
        return sum / Math.Max(1, count);
    }

    private CommonDialogButton? At(Position position)
    {
        foreach (var button in m_buttons)
            if (button.GetPosition == position)
                return button;
        return null;
    }
}
