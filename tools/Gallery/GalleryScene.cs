namespace Gallery;

/// <summary>A scene that shows one thing the engine or the program can draw, to be looked at.</summary>
/// <remarks>Its name on the command line is the class name in lower case with hyphens: <c>TextTags</c> is "text-tags".</remarks>
public abstract class GalleryScene
{
    /// <summary>Seconds before the picture is taken, if the command line does not say.</summary>
    public virtual float ShotAfter => 0.5f;

    /// <summary>Puts the scene's objects in place; the host runs and the active scene is empty.</summary>
    public abstract void Build();
}
