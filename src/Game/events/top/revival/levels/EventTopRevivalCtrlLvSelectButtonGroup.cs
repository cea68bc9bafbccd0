/*
 * Offers three preset levels for one act. A press only reports the level through the callback; the
 * highlight changes when the owner calls SetCurrentLevel in return. Init must come first, as it
 * builds the presets that SetCurrentLevel searches.
 */
using TovarLib;

namespace K7.Game;

/// <summary>Three levels for one act: the first, the middle and the last.</summary>
public sealed class EventTopRevivalCtrlLvSelectButtonGroup : MonoAutoHierarchy
{
    private const int levelEasy = 1;
    private const string SelectOffSpriteName = "SortSelBtn_0";
    private const string SelectOnSpriteName = "SortSelBtn_1";

    [Part("Btn_01")] private CommonButton m_btnEasy = null!;
    [Part("Btn_02")] private CommonButton m_btnNormal = null!;
    [Part("Btn_03")] private CommonButton m_btnHard = null!;
    private (CommonButton Button, int Level)[] m_presets = [];
    private Action? m_resetLevelDel;

    public void Init(int index, int maxLevel, Action<int, int> callback)
    {
        // A maximum of 30 gives 1, 15 and 30. With a maximum of 1 the half would be 0, so it is
        // raised to 1, and all three buttons then light up together.
        m_presets = [(m_btnEasy, levelEasy), (m_btnNormal, Math.Max(levelEasy, maxLevel / 2)), (m_btnHard, maxLevel)];
        m_resetLevelDel = () => callback(index, levelEasy);
        foreach (var (button, level) in m_presets)
        {
            button.SetFixedString(level);
            button.SetDelegate(_ => callback(index, level));
        }
    }

    /// <summary>A level that no button stands for falls back to the first.</summary>
    public void SetCurrentLevel(int level)
    {
        if (!Array.Exists(m_presets, preset => preset.Level == level))
        {
            // The callback leads back here with level 1, which is always a preset, so the detour
            // ends after one round.
            m_resetLevelDel?.Invoke();
            return;
        }
        foreach (var (button, own) in m_presets)
        {
            button.SetSprite(own == level ? SelectOnSpriteName : SelectOffSpriteName);
            var letters = button.Object.GetComponentInChildren<UILabelColorContainer>(includeInactive: true)!;
            letters.ApplyColorIndex = own == level ? 1 : 0;
        }
    }
}
