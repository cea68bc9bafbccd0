using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Where the cards of one rarity are revealed: the portrait, the card, the name, and a small figure.</summary>
public sealed class ScoutCutIn : Component
{
    [Authored] public SpriteAlphaTransition imgChrSpriteAlphaTransition = null!;
    [Authored] public SceneObject linkSdChr = null!;
    [Authored] public Label labelName = null!;
    [Authored] public Label? labelMessage;
    [Authored] private Picture? imgCard;
    [Authored] private Picture? imgScene;
    [Authored] private Label labelTitle = null!;
    [Authored] private SceneObject markNew = null!;

    public CharactorSdScript SdScript { get; private set; } = null!;

    /// <summary>The figure of those who teach skills.</summary>
    public CharactorSdScript SdScriptZorivar { get; private set; } = null!;

    /// <summary>A cut-in that is hidden and still has no figures.</summary>
    public static ScoutCutIn Create(Sys.Rarity rarity, string tag)
    {
        var cutIn = AppUIManager.CreateInstance(ScoutProps.CutIn(rarity), App.UI.Main, tag);
        cutIn.SetActive(false);
        return cutIn.GetComponent<ScoutCutIn>()!;
    }

    public IEnumerator OnAwake(
        Func<SceneObject, IEnumerator> coCreateSdChr, string pathEffTornado, string tag = AppSceneScoutMain.TagNameCutin)
    {
        var figure = AppUIManager.CreateInstance(ScoutProps.Figure(1), linkSdChr, tag);
        figure.Name = ScoutProps.FigureName(1);
        SdScript = figure.GetComponent<CharactorSdScript>()!;
        yield return coCreateSdChr(figure);
        SdScriptZorivar = AppUIManager.CreateInstance(ScoutProps.PathCoach, linkSdChr, tag).GetComponent<CharactorSdScript>()!;
        AppUIManager.CreateInstance(pathEffTornado, linkSdChr, tag);
        yield return null;
    }

    /// <param name="card">Nothing for the rarity that shows its scene.</param>
    /// <param name="scene">What fills the screen in place of the card.</param>
    public void ShowCard(Texture? card, string title, bool isNew, Texture? scene = null)
    {
        if (imgCard is not null)
            imgCard.Texture = card;
        if (imgScene is not null)
            imgScene.Texture = scene;
        labelTitle.Write(title);
        markNew.SetActive(isNew);
    }

    public void changeSdChr(Texture? sheet, bool teachesSkills)
    {
        SdScriptZorivar.SetActive(teachesSkills);
        (teachesSkills ? SdScriptZorivar : SdScript).SetTexture(sheet);
    }
}
