namespace Gallery;

/// <summary>A visual test scene, which shows one feature of the engine or the program.</summary>
/// <remarks>Its name on the command line is the class name in lower case with hyphens: <c>TextTags</c> is "text-tags".</remarks>
public abstract class GalleryScene
{
    /// <summary>The time in seconds after which a screenshot is taken, unless the command line sets it.</summary>
    public virtual float ShotAfter => 0.5f;

    /// <summary>Adds the objects to the active scene, which is empty.</summary>
    public abstract void Build();
}
