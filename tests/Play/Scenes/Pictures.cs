using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Pictures that are drawn in ways of their own.</summary>
public static class Pictures
{
    /// <summary>On its way out: whole, half gone and nearly gone, then dyed.</summary>
    public static void PictureMasked()
    {
        for (var i = 0; i < 4; i++)
        {
            var picture = Place(i).AddComponent<UITextureAlphaTransition>();
            picture.mainTexture = picture.Mask = Card;
            picture.Cutoff = i * 0.4f % 1.2f;
            picture.AddColor = i == 3 ? new Color(1, 0.8f, 0.2f, 0.5f) : Color.Transparent;
        }
    }

    /// <summary>A small picture from a sheet over a large one.</summary>
    public static void PictureWithDecal()
    {
        var decal = Place(1).AddComponent<SpriteDecal>();
        decal.Texture = Card;
        decal.Atlas = AppResourceManager.Load<Atlas>("UI/common.atlas", Gallery.Tag);
        decal.SpriteName = "Icon_Reward";
    }

    /// <summary>A window towards whose top and bottom things fade out.</summary>
    public static void PictureInSoftWindow()
    {
        Gallery.ShowTitle(false);
        var window = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        var panel = window.AddComponent<Panel>();
        (panel.ClipSize, panel.ClipSoftness) = (new Vector2(900, 240), new Vector2(0, 50));
        for (var i = 0; i < 4; i++)
        {
            var place = Place(i);
            place.SetParent(window);
            place.LocalPosition += new Vector3(0, i * 80 - 120, 0);
            place.GetComponent<Picture>()!.Texture = Card;
        }
    }

    /// <summary>The title like an old photograph, for as long as the scene lasts.</summary>
    public static void PictureInOneHue(Driver driver)
    {
        const string path = "Shader/Monotone.shader";
        var download = AppResourceManager.Download(path, Gallery.Tag);
        driver.WaitUntil(() => download.IsDone, "the shader");
        var place = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        var camera = place.AddComponent<Camera>();
        (camera.LayerMask, camera.Depth, camera.TakesInput) = (1u << AppUIManager.GetLayer(App.UI.Main), 90, false);
        place.SetActive(false);
        var effect = place.AddComponent<ImageEffectScreenMonotoneVariable>();
        (effect.shader, effect.Cb, effect.Cr) = (AppResourceManager.Load<Shader>(path, Gallery.Tag), -0.1f, 0.08f);
        place.SetActive(true);
    }

    /// <summary>Buttons that hang on three sides of the screen.</summary>
    public static void PictureOnAnchors()
    {
        foreach (var side in (UIAnchor.Side[])[UIAnchor.Side.TopLeft, UIAnchor.Side.Right, UIAnchor.Side.Bottom])
            AppUIManager.CreateInstance(UIDialogManagerBase.GetButtonPath(UIDialog.Button.S_Po), App.UI.Front, side, Gallery.Tag);
    }

    private static Texture Card => AppResourceManager.Load<Texture>("Img/Card01/Card01_001_001.png", Gallery.Tag)!;

    private static SceneObject Place(int column)
    {
        var place = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        place.LocalPosition = new Vector3(column * 220 - 330, 0, 0);
        place.AddComponent<Picture>().Size = new Vector2(200);
        return place;
    }
}
