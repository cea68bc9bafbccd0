namespace K7.Game;

/// <summary>For a control of an outing's act that is no component, and is set up in two steps.</summary>
public class OutingCtrlBase
{
    public virtual void OnAwake()
    {
    }

    public virtual void OnInit()
    {
    }
}
