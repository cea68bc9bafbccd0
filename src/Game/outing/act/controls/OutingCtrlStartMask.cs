/*
 * Dresses the belts of the start mask from one StartMaskData: the sprites by the names of their
 * objects, then the belt's colour by the season.
 */
using TovarLib;

namespace K7.Game;

/// <summary>The belts that cover the screen until a spot's timeline pulls them away.</summary>
public sealed class OutingCtrlStartMask : Component
{
    [Authored] private CommonAnimatorObject m_startMask = null!;
    [Authored] private SceneObject[] m_ctrlBeltArray = [];

    public CommonAnimatorObject StartMask => m_startMask;

    public void SetStartMask(StartMaskData design)
    {
        foreach (var (i, belt) in m_ctrlBeltArray.Index())
        {
            // The index counts from 0, so the first belt (0 % 2 == 0) takes oddData and the second
            // evenData.
            var look = i % 2 == 0 ? design.oddData : design.evenData;
            foreach (var sprite in belt.GetComponentsInChildren<Sprite>())
                sprite.SpriteName = sprite.Object.Name switch
                {
                    "Base" => look.spriteBase,
                    "Mark" => look.spriteMark,
                    "Mark2" => look.spriteMark2,
                    "Logo" => design.spriteLogo,
                    _ => sprite.SpriteName,
                };
            // A season outside the enum leaves the belt the colour it had.
            if (Enum.IsDefined(design.season))
                belt.Part<ColorContainer>("Base").ApplyColorIndex = (int)design.season;
        }
    }
}
