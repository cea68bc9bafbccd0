namespace K7.Game;

/// <summary>What dialogs can be made of.</summary>
public partial class UIDialog
{
    /// <summary>The sizes of windows.</summary>
    public enum Window
    {
        Large,
        Middle,
        Small,
        Wide,
        Error,
        LargeLong,
    }

    /// <summary>The sign before a title.</summary>
    public enum Icon
    {
        Caution,
        Edit,
        Info,
        Reward,
        None,
    }

    /// <summary>
    /// The bars: large or small, then each button from the left: in the middle between yes and no, negative, positive. One
    /// button stands in the centre, two left and right.
    /// </summary>
    public enum Button
    {
        L_Mi,
        L_Mi_Mi,
        L_Mi_Po,
        L_Mi_Ne,
        L_Ne_Po,
        L_Po,
        S_Mi,
        S_Mi_Mi,
        S_Mi_Mi_Mi,
        S_Mi_Mi_Po,
        S_Mi_Ne,
        S_Mi_Ne_Po,
        S_Mi_Po,
        S_Mi_Po_Po,
        S_Ne_Po,
        S_Po,
    }

    /// <summary>The usual texts of buttons.</summary>
    public enum ButtonLabel
    {
        Ok,
        Cancel,
        Yes,
        No,
        Close,
        Use,
    }

    /// <summary>What a web page is told about.</summary>
    public enum ParameterType
    {
        Scout,
        EventVote,
        EventAnniv,
    }
}
