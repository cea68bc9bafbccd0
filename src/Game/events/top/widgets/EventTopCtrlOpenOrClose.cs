namespace K7.Game;

/// <summary>Shows some objects while the event runs, and others after its end.</summary>
public class EventTopCtrlOpenOrClose : Component
{
    [Authored] private List<SceneObject> m_openObjList = [];
    [Authored] private List<SceneObject> m_closeObjList = [];

    public virtual void Init(bool isOpen)
    {
        m_openObjList.ForEach(part => part.SetActive(isOpen));
        m_closeObjList.ForEach(part => part.SetActive(!isOpen));
    }
}
