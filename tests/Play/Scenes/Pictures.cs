using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Graphics;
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

    private static Texture Card => AppResourceManager.Load<Texture>("Img/Card01/Card01_001_001.png", Gallery.Tag)!;

    private static SceneObject Place(int column)
    {
        var place = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        place.LocalPosition = new Vector3(column * 220 - 330, 0, 0);
        place.AddComponent<Picture>().Size = new Vector2(200);
        return place;
    }
}
