namespace K7.Game;

/// <summary>A manager whose display stands above all screens and is made and deleted as a whole.</summary>
public interface IResidentPiece
{
    /// <summary>The tag under which the display lives.</summary>
    string ResidentTag { get; }

    void Create(string tag);

    void Delete();
}
