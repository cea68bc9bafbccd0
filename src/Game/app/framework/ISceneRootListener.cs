namespace TovarLib;

/// <summary>A component that wants to know when its scene is switched on and off.</summary>
public interface ISceneRootListener
{
    /// <summary>The scene's root was switched on.</summary>
    void PostActiveSceneRoot()
    {
    }

    /// <summary>The scene's root is about to be switched off.</summary>
    void PreInactiveSceneRoot()
    {
    }
}
