/*
 * Creates the room prefab under its own link and passes the step and tap calls on to the
 * EventAnnivMainRoomMain in it. The four links are authored places: the figure moves between the
 * floor and the stage, and the props hang on linkOrnament. OnInit has to come before OnStart and
 * SetStep, which use the room it creates.
 */
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>The frame of the anniversary's room: where the set, the props and the member have their places.</summary>
public sealed class EventAnnivMainAnnivAll : Component
{
    [Authored] private SceneObject m_linkRoom = null!;
    [Authored] private SceneObject m_linkOrnament = null!;
    [Authored] private SceneObject m_linkSdChrFloor = null!;
    [Authored] private SceneObject m_linkSdChrStage = null!;
    private EventAnnivMainRoomMain m_roomMain = null!;

    public SceneObject linkRoom => m_linkRoom;

    public SceneObject linkOrnament => m_linkOrnament;

    public SceneObject linkSdChrFloor => m_linkSdChrFloor;

    public SceneObject linkSdChrStage => m_linkSdChrStage;

    public void OnInit(Action<int> onDressTap, Step previousStepNum, Step currentStepNum, int charaId, string tagName)
    {
        m_roomMain = AppUIManager.CreateInstance(SysPath.Prefab._3D.AnnivMain.Room.Path_Room, m_linkRoom, tagName)
            .GetComponent<EventAnnivMainRoomMain>()!;
        m_roomMain.OnInit(onDressTap, previousStepNum, currentStepNum, charaId, tagName);
    }

    /// <summary>
    /// finishDel is what lets the controls come in, so the opening goes on only once the room has
    /// called it.
    /// </summary>
    public void OnStart(Step previousStepNum, Step currentStepNum, int charaId, Action? finishDel) =>
        m_roomMain.OnStart(previousStepNum, currentStepNum, charaId, finishDel);

    public void SetStep(Step currentStepNum) => m_roomMain.SetStep(currentStepNum);
}
