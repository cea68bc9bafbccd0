namespace K7.Rules;

/// <summary>A program's row tells what follows from its kind.</summary>
public static class ProgramRows
{
    extension(MProgramObject row)
    {
        public ProgramTraits Traits => ProgramTraits.Of((ProgramKind)row.program_type);
    }
}
