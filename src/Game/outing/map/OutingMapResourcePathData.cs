/*
 * Builds the file paths of a map from its id. Only the map template and the spot pictures depend
 * on the id; the other templates are shared by the maps. GetAllPaths joins both groups for the
 * download.
 */
namespace K7.Game;

/// <summary>The templates and pictures of one map.</summary>
public sealed class OutingMapResourcePathData(int mapId)
{
    public Prefab PrefabPath { get; } = new(mapId);

    public Img ImgPath { get; } = new(mapId);

    public string[] GetAllPaths() =>
    [
        PrefabPath.Path_OutingSpotSel, PrefabPath.Path_OutingSpotSel_Map, PrefabPath.Path_OutingSpotSel_Spot,
        PrefabPath.Path_OutingSpotSel_ReleaseCutin, PrefabPath.Path_Acting_ModeSel_Item, .. ImgPath.Path_OutingSpot_OutingSpot,
    ];

    public sealed class Prefab(int mapId)
    {
        public readonly string Path_OutingSpotSel = "Prefab/UI/OutingSpotSel/OutingSpotSel.prefab";
        /// <summary>
        /// The id is padded to three digits: map 7 gives OutingSpotSel_Map007.prefab.
        /// </summary>
        public readonly string Path_OutingSpotSel_Map = $"Prefab/3D/OutingSpotSel/OutingSpotSel_Map{mapId:000}.prefab";
        public readonly string Path_OutingSpotSel_Spot = "Prefab/3D/OutingSpotSel/OutingSpotSel_Spot.prefab";
        public readonly string Path_OutingSpotSel_ReleaseCutin = "Prefab/UI/OutingSpotSel/OutingSpotSel_ReleaseCutin.prefab";
        public readonly string Path_Acting_ModeSel_Item = "Prefab/UI/Acting/Acting_ModeSel_Item.prefab";
    }

    public sealed class Img(int mapId)
    {
        /// <summary>
        /// One picture for each spot in the order of the enum's values, which OutingMapSpot relies
        /// on when it picks by index. Map 7 has OutingSpot_007B.png at index 1, for spot 2.
        /// </summary>
        public readonly string[] Path_OutingSpot_OutingSpot = Array.ConvertAll(
            Enum.GetValues<Sys.OutingSpot>(), spot => $"Img/OutingSpot/OutingSpot_{mapId:000}{OutingMapUtil.LetterOf(spot)}.png");
    }
}
