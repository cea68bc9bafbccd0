/*
 * Plays the eight stages of an act one after another for a preview. Begin readies voices, effects,
 * pictures and the sound rows, then starts coDebugPlay, which runs coStage for each stage and
 * waits for its main sequence. Tick drives m_procSound, through which the sound schedule runs
 * beside the sequences.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Plays the sequences of an act in a row, with no server and no results, for whoever works on them. It is put on a scene that
/// has the panel and the figures already, and starts by itself.
/// </summary>
public sealed class DigestMainFluxManager : BaseFluxManager<DigestMainFluxManager>
{
    public const string TagName = "DigestMainFluxManager";

    private static readonly int[] UsualCast = [1, 2, 3, 4, 5, 11];
    /// <summary>
    /// In slot order, because Begin pairs them with charactorIds by position.
    /// </summary>
    private static readonly string[] Portraits =
    [
        "AnchorC/Digest_C_Chr_01", "AnchorC/Digest_C_Chr_02", "AnchorC/Digest_C_Chr_03", "AnchorB/Digest_B_Chr_04",
        "AnchorC/Digest_C_Chr_05", "AnchorC/Digest_C_Chr_06",
    ];

    public int[] charactorIds = [];
    public Seq stage00_00 = null!, stage00_01 = null!, stage01_01 = null!, stage02_01 = null!;
    public Seq stage03_01 = null!, stage04_01 = null!, stage05_01 = null!, stage06_01 = null!;
    public DigestDataSet _testAssetFile = new();
    public FluxVoiceScriptableObject? _testVoiceAssetFile;
    public FluxSoundScriptableObject? _testSeAssetFile;

    private readonly Procedure m_procSound = new();
    private readonly OrderedDictionary<string, DigestSoundData> digestSoundDataList = [];
    private readonly Dictionary<string, AppCueSheet> appCueSheetList = [];
    private List<Sequence> _fSequenceCurrentList = [];
    /// <summary>
    /// Raised when a main sequence finishes; coSeqPlay lowers it and waits for it.
    /// </summary>
    private bool _flag;

    /// <summary>The pictures that it shows for a cast: six portraits, then five small figures.</summary>
    public static string[] PicturesOf(int[] cast) =>
    [
        .. cast.Take(Portraits.Length).Select(DigestChr.PathOf),
        .. cast.Take(3).Select(id => $"Img/SdChr/SdChr_{id:000}_001.png"),
        "Img/SdChr/SdChr_Rireri_Class02.png", "Img/SdChr/SdChr_Rireri_Class01.png",
    ];

    /// <summary>
    /// With no parent given, the target stays where it is.
    /// </summary>
    public static Sequence RegistFSequence(SceneObject target, SceneObject? parent)
    {
        if (parent is not null)
            target.SetParent(parent);
        return target.GetComponent<Sequence>()!;
    }

    public IEnumerator coDebugPlay()
    {
        // All eight have to be assigned, since coStage reads the main sequence of each one.
        Seq[] stages = [stage00_00, stage00_01, stage01_01, stage02_01, stage03_01, stage04_01, stage05_01, stage06_01];
        foreach (var stage in stages)
            yield return coStage(stage);
    }

    public IEnumerator coStage(Seq stage)
    {
        // Only the main sequence ends a stage. The side sequences may be shorter or longer without
        // changing when the next stage starts.
        stage.mainSeq.Finished += _ => _flag = true;
        // OfType leaves out the side sequences that are null.
        _fSequenceCurrentList = [.. new[] { stage.mainSeq, stage.sub1Seq, stage.sub2Seq }.OfType<Sequence>()];
        yield return coSeqPlay();
    }

    public IEnumerator coSeqPlay()
    {
        // Lowered before anything plays, or the end of the stage before would let this one pass at
        // once.
        _flag = false;
        // Each sequence is started and held first, so that the loop below can let them go
        // together.
        foreach (var sequence in _fSequenceCurrentList)
        {
            sequence.Play();
            sequence.Pause();
        }
        foreach (var sequence in _fSequenceCurrentList)
        {
            // The sound rows start with this sequence, so a stage without it doesn't restart them.
            if (sequence.Object.Name == "Digest_01_01")
                m_procSound.Func = soundPlay;
            sequence.Resume();
        }
        yield return Wait.Until(() => _flag);
    }

    /// <summary>
    /// A new schedule for each start, so its progress isn't carried over from an earlier one.
    /// </summary>
    public void soundPlay() => m_procSound.FuncUpdate =
        new DigestSoundSchedule(digestSoundDataList.Values, appCueSheetList, (sheet, row) => sheet.play(row.mCueName, null)).Step;

    protected override void Begin()
    {
        // A short list is replaced as a whole, not filled up. PicturesOf needs six ids: with five,
        // skipping six pictures below would lose the first figure.
        if (charactorIds.Length < UsualCast.Length)
            charactorIds = UsualCast;
        if (_testVoiceAssetFile is not null)
            AddVoiceData(charactorIds, _testVoiceAssetFile, new DigestFluxCriVoice());
        if (_testSeAssetFile is not null)
            AddSoundData(_testSeAssetFile, new DigestFluxCriSound());
        foreach (var (portrait, id) in Portraits.Zip(charactorIds))
            ScenePath.Find("DigestMain/" + portrait)!.GetComponent<DigestChr>()!.SetTexture(id);
        // After the six portraits, five pictures are left, and the first goes to "SdChr01". Three
        // follow the cast; the last two are fixed.
        foreach (var (i, sheet) in PicturesOf(charactorIds).Skip(Portraits.Length).Index())
            ScenePath.Find($"3D_SdChr_Link/SdChr_Base/SdChr{i + 1:00}")!.GetComponent<CharactorSdScript>()!
                .SetTexture(AppResourceManager.Load<Texture>(sheet, TagName));
        // Rows that share mSeq overwrite one another, and the last one wins. This must come before
        // Register and the first stage, which read the list.
        _testAssetFile.digestSoundDataList.ForEach(row => digestSoundDataList[row.mSeq] = row);
        DigestSoundSchedule.Register(digestSoundDataList.Values, appCueSheetList);
        Run(coDebugPlay());
    }

    protected override void Tick() => m_procSound.Update();

    /// <summary>A stage: its main sequence, and up to two that play beside it.</summary>
    public sealed record Seq(Sequence mainSeq, Sequence? sub1Seq = null, Sequence? sub2Seq = null);
}
