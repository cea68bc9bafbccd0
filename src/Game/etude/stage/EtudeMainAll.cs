/*
 * Builds the stage of an etude: the crowd, the effects, the player's figures with the guest, and
 * the rivals. OnInit first makes the objects of a group and then gives them their textures, with a
 * frame between one figure and the next to spread the loading. Figures hang on the link object of
 * their position and are named after it. SdChrMy01, SdChrMy03 and SdChrEnm02 are null until OnInit
 * has reached them, so it should have finished before they are used.
 */
using System.Collections;
using K7.Engine.Graphics;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

/// <summary>The place of an etude, with its crowd and both troupes. The sequences find all of it by its names.</summary>
public sealed class EtudeMainAll : Component
{
    /// <summary>The five in the order of their slots, then the guest.</summary>
    public static readonly int[] OwnPositions = [01, 11, 21, 31, 41, 03];

    /// <summary>Their leader first. Each stands opposite the one with the same index.</summary>
    public static readonly int[] RivalPositions = [02, 12, 22, 32, 42, 52];

    private const int Bursts = 5;

    [Authored] private SceneObject m_ctrlPosition = null!, m_ctrlScale = null!, m_linkObj = null!;
    [Authored] private SpriteTexture m_imgBg = null!;

    public SceneObject SdChrMy01 { get; private set; } = null!;

    public SceneObject SdChrEnm02 { get; private set; } = null!;

    public SceneObject SdChrMy03 { get; private set; } = null!;

    /// <summary>
    /// A long? is a card number, which LinkMember.Own turns into a card id, while the overload
    /// below takes an int as the card id itself. Changing the type of an argument can therefore
    /// change its meaning without a compile error.
    /// </summary>
    public static void setSdTexture(SceneObject sdChr, long? cardNo) => setSdTexture(sdChr, LinkMember.Own(cardNo).cardId);

    public static void setSdTexture(SceneObject sdChr, int cardId) => setSdTexture(sdChr, SysPath.GetSdChr(cardId));

    public static void setSdTexture(SceneObject sdChr, string path) =>
        setSdTexture(sdChr, AppResourceManager.Load<Texture>(path, TagName));

    public static void setSdTexture(SceneObject sdChr, Texture? texture) =>
        sdChr.GetComponent<CharactorSdScript>()!.SetTexture(texture);

    public IEnumerator OnInit(InnerEtudeMainAll innerEtudeMainAll)
    {
        var (unit, guest, leader, followers) = innerEtudeMainAll;
        AppUIManager.CreateInstance(Path_EtudeMain_Mob, m_ctrlScale, TagName);
        AppUIManager.CreateInstance(Path_EffChrPassive, m_linkObj, TagName);
        // The names run from Eff_ChrActive10 to Eff_ChrActive50, so the loop has to start at 1.
        for (var i = 1; i <= Bursts; i++)
            AppUIManager.CreateInstance(Path_EffChrActive, m_linkObj, TagName).Name = $"Eff_ChrActive{i}0";
        // Here the sequences say how long the hearts rise.
        var hearts = AppUIManager.CreateInstance(Path_EffHeart, LinkOf(OwnPositions[0]), TagName);
        // The hearts hang on the link of position 01 and not on its figure, which is only made
        // further down.
        hearts.GetComponent<EtudeEffHeart>()!.EmptyAnimator();
        yield return null;

        // The range leaves out the last position, 03, because the guest is made from a prefab of
        // its own.
        SceneObject[] own = [.. OwnPositions[..^1].Select(position => Figure(Path_SdChr01, position))];
        (SdChrMy01, SdChrMy03) = (own[0], Figure(Path_SdChr03, OwnPositions[^1]));
        // Zip stops at the shorter list: with three cards, the figures at 31 and 41 get no texture
        // here.
        foreach (var (figure, cardNo) in own.Zip(unit.GetCards()))
        {
            yield return null;
            setSdTexture(figure, cardNo);
        }
        setSdTexture(SdChrMy03, guest);
        yield return null;

        var rivals = Array.ConvertAll(RivalPositions, position => Figure(Path_SdChr02, position));
        SdChrEnm02 = rivals[0];
        // The leader is put before the followers to match RivalPositions, where 02 comes first.
        // With two followers, 02, 12 and 22 get their textures and the other figures are left as
        // they were made.
        foreach (var (figure, name) in rivals.Zip(followers.Prepend(leader)))
        {
            yield return null;
            setSdTexture(figure, SysPath.GetEtudeRivalSD(name));
        }
    }

    public void SetTexture(Texture? texture) => m_imgBg.Texture = texture;

    /// <summary>
    /// The format pads to two digits, so position 3 looks for Link_SdChr03. A new position needs a
    /// link of that name somewhere below m_ctrlPosition.
    /// </summary>
    private SceneObject LinkOf(int position) => m_ctrlPosition.FindDeep($"Link_SdChr{position:00}")!;

    private SceneObject Figure(string path, int position)
    {
        var figure = AppUIManager.CreateInstance(path, LinkOf(position), TagName);
        figure.Name = $"SdChr{position:00}";
        return figure;
    }

    /// <param name="m_rivalLead">The rivals go by the names of their pictures.</param>
    public sealed record InnerEtudeMainAll(
        UDeckPerformanceObject m_deckInfo, int m_guestCardId, string m_rivalLead, string[] m_rivalMobs);
}
