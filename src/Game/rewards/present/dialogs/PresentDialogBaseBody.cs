namespace K7.Game;

/// <summary>Base of the notices that list rewards.</summary>
public abstract class PresentDialogBaseBody : PresentDialogBase
{
    protected string m_body = "";

    public PresentDialogBase Set(string body)
    {
        m_body = body;
        return this;
    }
}
