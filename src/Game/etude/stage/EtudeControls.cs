using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

// The small parts of the etude's screen.

/// <summary>Lights up where the player's gauge has drawn level with the rival's.</summary>
public sealed class EtudeCtrlBordMark : EtudeCtrl;

/// <summary>Opens at the end of the gauge.</summary>
public sealed class EtudeCtrlFlowerL : EtudeCtrl;

/// <summary>The gauge glows once it has passed a win.</summary>
public sealed class EtudeCtrlBellamGauge : EtudeCtrl
{
    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.Play("Loop", finishDel, updateDel);
}

/// <summary>Tells the bonus of a mark, and leaves by itself.</summary>
public sealed class EtudeMainBonus : EtudeCtrl
{
    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.Play("InOut", finishDel, updateDel);
}

public sealed class EtudeCtrlPlate : EtudeCtrl
{
    [Authored] private EtudePlate m_plate = null!;

    public void OnInit(string plateName_) => m_plate.SetLabel(plateName_);
}

public sealed class EtudePlate : Component
{
    [Authored] private Label m_label = null!;

    public void SetLabel(string label) => m_label.Text = label;
}

/// <summary>The skip button.</summary>
public sealed class EtudeCtrlBtnSet : EtudeCtrl
{
    [Authored] private CommonButton m_button = null!;

    public IEnumerator OnInit()
    {
        yield return null;
    }

    public void SetClick(Action? action) => m_button.SetDelegate(_ => action?.Invoke());

    public void Off() => m_animatorHelper.Play("Off");
}

/// <summary>One bar.</summary>
public sealed class EtudeGauge : Component
{
    public void SetGauge(float gauge) => GetComponent<BrightGauge>()!.Amount = gauge;
}

/// <summary>The marks of a gauge that has so many of them. One too many is passed over.</summary>
public sealed class EtudeCtrlGaugeLine : MonoAutoHierarchy
{
    [Part] private EtudeAnimatorHelper[] m_animatorHelperlist = [];

    public EtudeCtrlGaugeLine() => IsResting = true;

    public void In(int index) => m_animatorHelperlist.ElementAtOrDefault(index)?.In();

    public void On(int index) => m_animatorHelperlist.ElementAtOrDefault(index)?.On();
}

/// <summary>Whose ad-libs have counted.</summary>
public sealed class EtudeCtrlIcon : Component
{
    [Authored] private SceneObject m_ctrlLeadIcon = null!, m_ctrlGuestIcon = null!;

    public void SetActiveIcon(bool enableLead, bool enableGuest)
    {
        m_ctrlLeadIcon.SetActive(enableLead);
        m_ctrlGuestIcon.SetActive(enableGuest);
        GetComponent<Table>()!.LayOut();
    }
}

/// <summary>Takes the taps that meet no button.</summary>
public sealed class EtudeTapArea : Component
{
    [Authored] private BoxCollider m_collider = null!;

    public void SetClick(Action? action) => m_collider.Object.OnSilentTap(action);
}
